/** Writes mp3 files whose playing length is exact to the sample, so that loops close without a gap. */
import { readFileSync, writeFileSync } from 'node:fs';
import { inFolder, run } from './tools.ts';
import { clamp, RATE, type Wave } from './wave.ts';

/** As many frames of 1152 samples as a player can be told to skip */
const [BEFORE, BEHIND] = [3 * 1152, 2 * 1152];

export async function encodeMp3(channels: readonly Wave[], kilobits: number, loops: boolean): Promise<Buffer> {
  return inFolder(async (path) => {
    // A loop is encoded with some of its end before it and some of its start behind it. Then its edges sound as they
    // do in the middle of the music, and the player is told to skip what was added.
    const around = loops ? channels.map(lengthened) : channels;
    writeFileSync(path('sound.wav'), wav(around));
    // Frames that borrow no room from each other are alike wherever the same sound comes round again.
    const rate = loops ? ['--nores', '-b', String(kilobits)] : ['--abr', String(kilobits)];
    const options = ['--quiet', '-q', '2', '--scale', '1', '--resample', String(RATE / 1000), ...rate];
    await run('lame', [...options, path('sound.wav'), path('sound.mp3')]);
    const sound = readFileSync(path('sound.mp3'));
    if (loops) skipMore(sound, BEFORE, BEHIND);
    return sound;
  });
}

function lengthened(wave: Wave): Wave {
  const out = new Float32Array(BEFORE + wave.length + BEHIND);
  for (let i = 0; i < out.length; i++) out[i] = wave[(i - BEFORE + wave.length * BEFORE) % wave.length]!;
  return out;
}

/** The encoder notes in the first frame how many samples at either end are not part of the sound. */
function skipMore(file: Buffer, atStart: number, atEnd: number): void {
  const note = file.indexOf('LAME', Math.max(file.indexOf('Xing'), file.indexOf('Info')));
  const [skips, checksum] = [note + 21, note + 34];
  const frame = file.lastIndexOf(0xff, Math.max(file.indexOf('Xing'), file.indexOf('Info')));
  if (file.readUInt16BE(checksum) !== crc16(file.subarray(frame, checksum)))
    throw new Error('Unknown kind of mp3 file');
  const packed = file.readUIntBE(skips, 3);
  file.writeUIntBE((((packed >> 12) + atStart) << 12) | ((packed & 0xfff) + atEnd), skips, 3);
  file.writeUInt16BE(crc16(file.subarray(frame, checksum)), checksum);
}

function crc16(bytes: Uint8Array): number {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >> 1) ^ 0xa001 : crc >> 1;
  }
  return crc;
}

function wav(channels: readonly Wave[]): Buffer {
  const [count, length] = [channels.length, channels[0]!.length];
  const file = Buffer.alloc(44 + length * count * 2);
  file.write('RIFF');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(count, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * count * 2, 28);
  file.writeUInt16LE(count * 2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length * count * 2, 40);
  channels.forEach((wave, channel) => {
    for (let i = 0; i < length; i++) {
      file.writeInt16LE(Math.round(clamp(wave[i]!, -1, 1) * 32767), 44 + (i * count + channel) * 2);
    }
  });
  return file;
}
