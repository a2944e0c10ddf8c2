// Sounds by their ids:
//
//   const sounds = new WebSounds();
//   sounds.add('rain', bytes);             // as the file holds it: mp3 or anything else that the browser can read
//   const rain = sounds.play('rain', true);
//   rain.volume = 0.4;
//   sounds.volume = 0.0001;                // nothing is heard, and the rain goes on
//
// What is decoded takes twenty times the room of its file. So a sound is decoded when it is first asked for, and what
// nobody has asked for the longest makes room for it.

/** One playing sound. */
export interface Sound {
  /** From 0 to 1. */
  volume: number;
  stop(): void;
}

export interface Sounds {
  /** All others are multiplied by it. */
  volume: number;
  add(id: string, bytes: ArrayBuffer): void;
  /** An id without a sound plays nothing. */
  play(id: string, loop?: boolean): Sound;
  /** To be called in a touch: many browsers let nothing be heard before the first. */
  wake(): void;
}
