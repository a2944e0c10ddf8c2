/**
 * The studio's recordings in audio/takes: what the cast has said, laughed and sobbed, as it was spoken.
 *
 *   await take('HiBirdie_Frondisel')
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inFolder, run } from './tools.ts';
import type { Wave } from './wave.ts';

export const takeFile = (name: string) => join(import.meta.dirname, '../takes', `${name}.flac`);

export function take(name: string): Promise<Wave> {
  return inFolder(async (path) => {
    const raw = ['--force-raw-format', '--endian=little', '--sign=signed'];
    await run('flac', ['--decode', '--silent', ...raw, '-o', path('sound'), takeFile(name)]);
    const bytes = readFileSync(path('sound'));
    return Float32Array.from({ length: bytes.length / 2 }, (_, i) => bytes.readInt16LE(i * 2) / 32768);
  });
}
