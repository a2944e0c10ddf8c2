// Makes a fresh clone ready: installs the packages that package-lock.json names when they are missing or out of date.
import { execSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const changed = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) {
  console.log('Fetching the packages that the game is built with');
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' });
}
