// Runs all tests, and tells at the end once more what failed. Where there is no browser, and none may be installed, the tests
// that need one are left out and named.
import { execSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { run } from 'node:test';
import { spec, tap } from 'node:test/reporters';
import { launch } from './browser.ts';

/** Those that take longest come first, so that nobody waits for a single one in the end. */
const files = ['test', 'audio', 'art', 'src'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => join(folder, name)),
);
const needsBrowser = (file: string) => /from '.*\/(page|browser)\.ts'/.test(readFileSync(file, 'utf8'));

async function opensBrowser(): Promise<boolean> {
  try {
    await (await launch()).close();
    return true;
  } catch {
    return false;
  }
}

/** Only where that asks nobody for a password. */
function installBrowser() {
  if (process.getuid?.() !== 0) return;
  console.log('Looking for a browser to install');
  try {
    execSync('apt-get update -qq && apt-get install -y -qq chromium', { stdio: 'ignore' });
  } catch {
    // Then there is none.
  }
}

async function hasBrowser(): Promise<boolean> {
  if (await opensBrowser()) return true;
  installBrowser();
  return opensBrowser();
}

const leftOut = (await hasBrowser()) ? [] : files.filter(needsBrowser);
const failed: string[] = [];
const tests = run({ files: files.filter((file) => !leftOut.includes(file)), concurrency: true });
tests.on('test:fail', ({ name, file = '', details: { error } }) => {
  process.exitCode = 1;
  const why = ((error.cause as Error | undefined) ?? error).message;
  // Else it only fails because of a test in it, which is told by itself.
  if (!/^\d+ subtest/.test(why)) failed.push(`${relative('', file)}: ${name}\n${why.replace(/^(?=.)/gm, '    ')}`);
});
// Whoever watches in a terminal gets a list of what failed from node.
const isWatched = process.stdout.isTTY;
const report = isWatched ? tests.compose(new spec()) : tests.compose(tap);
report.pipe(process.stdout);
report.on('end', () => {
  if (failed.length && !isWatched) console.log(`\nFailed:\n\n${failed.join('\n')}`);
  if (leftOut.length) {
    console.log(`\nNot tested, for want of a browser: ${leftOut.join(', ')}`);
    console.log('Install Chrome, Chromium or Edge, or name its program in the setting CHROMIUM.');
  }
});
