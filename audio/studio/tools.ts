/** The programs that the studio borrows: an orchestra and two encoders. Each is looked for as soon as a sound needs it. */
import { execFile } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';

const execute = promisify(execFile);

/** The orchestra's instruments; the setting SOUND_FONT may name them elsewhere. */
export const soundFont = process.env.SOUND_FONT ?? '/usr/share/sounds/sf2/FluidR3_GM.sf2';

/** What Debian calls each program, and what it needs besides */
const packages: Record<string, string[]> = {
  fluidsynth: ['fluidsynth', 'fluid-soundfont-gm'],
  lame: ['lame'],
  flac: ['flac'],
};

const onPath = (program: string) =>
  (process.env.PATH ?? '').split(delimiter).some((folder) => existsSync(join(folder, program)));
const isThere = (program: string) => onPath(program) && (program !== 'fluidsynth' || existsSync(soundFont));

/** One after the other: two installations at once would lock each other out. */
let installing = Promise.resolve();

async function install(program: string): Promise<void> {
  if (isThere(program)) return;
  const names = packages[program]!;
  if (process.getuid?.() !== 0 || !onPath('apt-get')) {
    const all = Object.keys(packages).join(', ');
    throw new Error(
      `There is no ${names.join(' with ')} here. Sounds are recorded with ${all} and the sound font FluidR3 GM: install ` +
        'them, and name the font in the setting SOUND_FONT if it lies elsewhere than on Debian',
    );
  }
  console.log(`Installing ${names.join(', ')}`);
  await execute('apt-get', ['update', '-qq']);
  await execute('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...names]);
}

export async function run(program: string, args: readonly string[]): Promise<void> {
  if (!isThere(program)) {
    installing = installing.then(() => install(program));
    await installing;
  }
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
