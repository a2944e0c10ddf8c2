/** The programs that the studio borrows from Debian: an orchestra and two encoders. */
import { execFile } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const execute = promisify(execFile);

const packages = {
  fluidsynth: '/usr/bin/fluidsynth',
  'fluid-soundfont-gm': '/usr/share/sounds/sf2/FluidR3_GM.sf2',
  lame: '/usr/bin/lame',
  flac: '/usr/bin/flac',
};

export const soundFont = packages['fluid-soundfont-gm'];

export async function installTools(): Promise<void> {
  const missing = Object.entries(packages).flatMap(([name, file]) => (existsSync(file) ? [] : [name]));
  if (missing.length === 0) return;
  console.log(`Installing ${missing.join(', ')}`);
  await run('apt-get', ['update', '-qq']);
  await run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...missing]);
}

export async function run(program: string, args: readonly string[]): Promise<void> {
  await execute(program, args, { maxBuffer: 1 << 26 });
}

/** Lends a folder for files that pass between programs, and clears it away. */
export async function inFolder<T>(work: (path: (name: string) => string) => Promise<T>): Promise<T> {
  const folder = mkdtempSync(join(tmpdir(), 'tivvy-sound-'));
  try {
    return await work((name) => join(folder, name));
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
