// Makes a fresh clone ready: installs the packages that package-lock.json names when they are missing or out of date,
// and with --browser also finds (or, where it may, installs) the Chromium that the browser tests drive.
import { execFileSync, execSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const run = (command) => execSync(command, { stdio: 'inherit' });
const changed = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);
const onPath = (command) => {
  try {
    return execFileSync('which', [command], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return '';
  }
};

if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) run('npm ci --no-audit --no-fund');

if (process.argv.includes('--browser') && !process.env.CHROMIUM) {
  const found = ['chromium', 'chromium-browser', 'google-chrome'].some(onPath);
  if (!found && process.getuid?.() === 0 && onPath('apt-get')) {
    run('apt-get update -qq && apt-get install -y -qq chromium');
  } else if (!found) {
    console.error('The browser tests need Chromium: install it, or name its program in the setting CHROMIUM.');
    process.exit(1);
  }
}
