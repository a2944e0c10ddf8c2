// An image cache: decodes pictures ahead, and drops what was used longest ago. As their files bring them, pictures are packed.
// Unpacked, each takes some thirty times the room, and all together more than a phone has; and if each is unpacked only when
// it is drawn, the game stutters. So whoever knows what will be seen next has it unpacked while the game plays on:
//
//   const shelf = new Shelf();
//   const moon = shelf.take(bytes);     // can be put on the stage, and knows its size at once
//   await moon.unpack();
//   shelf.turns++;                      // what is not unpacked or drawn again from now on may make room for others,
//   shelf.makeRoom();                   // as soon as all that is seen has been drawn once more
//
// Drawn while it is still packed, a picture draws nothing, and comes as soon as it can.

/** What the unpacked pictures may take together, in bytes, before those that are no longer of use are packed again. */
const room = 140e6;

type Open = (bytes: ArrayBuffer) => Promise<ImageBitmap>;

const openHere: Open = (bytes) => createImageBitmap(new Blob([bytes], { type: 'image/png' }));

/** A worker sees to it, because the browser takes milliseconds merely to accept a picture that it shall unpack. */
function openAside(): Open {
  interface Order {
    bytes: ArrayBuffer;
    done(source: ImageBitmap | Promise<ImageBitmap>): void;
  }
  const orders = new Map<number, Order>();
  let ordered = 0;
  let worker: Worker | null | undefined;

  const begin = () => {
    const work = `onmessage = async ({ data: [order, bytes] }) => {
      const source = await createImageBitmap(new Blob([bytes], { type: 'image/png' })).catch(() => null);
      postMessage([order, source], source ? [source] : []);
    }`;
    const worker = new Worker(URL.createObjectURL(new Blob([work], { type: 'text/javascript' })));
    worker.onmessage = ({ data: [order, source] }: MessageEvent<[number, ImageBitmap | null]>) => {
      const { bytes, done } = orders.get(order)!;
      orders.delete(order);
      done(source ?? openHere(bytes));
    };
    worker.onerror = giveUp;
    return worker;
  };
  /** An app may forbid its pages to have workers. */
  const giveUp = () => {
    worker?.terminate();
    worker = null;
    for (const { bytes, done } of orders.values()) done(openHere(bytes));
    orders.clear();
  };

  return (bytes) =>
    new Promise((done) => {
      orders.set(++ordered, { bytes, done });
      try {
        if (worker === undefined) worker = begin();
        if (worker) worker.postMessage([ordered, bytes]);
        else giveUp();
      } catch {
        giveUp();
      }
    });
}

export class Packed {
  readonly width: number;
  readonly height: number;
  private readonly shelf: Shelf;
  private readonly bytes: ArrayBuffer;
  private source: ImageBitmap | null = null;
  private unpacking: Promise<void> | null = null;
  private broken = false;
  /** The turn of the shelf in which it was last of use. */
  used = 0;

  constructor(shelf: Shelf, bytes: ArrayBuffer) {
    const file = new DataView(bytes);
    const [start, end] = [0x89504e47, 0x49454e44];
    if (bytes.byteLength < 57 || file.getUint32(0) !== start || file.getUint32(bytes.byteLength - 8) !== end) {
      throw new Error('This is no whole PNG file');
    }
    this.shelf = shelf;
    this.bytes = bytes;
    this.width = file.getUint32(16);
    this.height = file.getUint32(20);
  }

  /** What can be drawn of it now. Whoever asks in vain only has to ask again a little later. */
  get unpacked(): ImageBitmap | null {
    void this.unpack();
    return this.source;
  }

  /** Nothing more will come of it than can be drawn now. */
  get isThere(): boolean {
    return this.unpacked !== null || this.broken;
  }

  /** Aside, and never in vain: one that cannot be unpacked stays nothing. */
  unpack(): Promise<void> {
    this.used = this.shelf.turns;
    this.unpacking ??= this.shelf.open(this.bytes).then(
      (source) => {
        this.source = source;
        this.shelf.unpacked.add(this);
      },
      () => {
        this.broken = true;
        console.warn(`A picture of ${this.width} × ${this.height} cannot be unpacked`);
      },
    );
    return this.unpacking;
  }

  pack() {
    this.source?.close();
    this.source = null;
    this.unpacking = null;
  }

  get size() {
    return this.width * this.height * 4;
  }
}

export class Shelf {
  /** Whoever raises it starts a new turn: what is neither unpacked nor drawn in it may make room for others. */
  turns = 0;
  readonly unpacked = new Set<Packed>();
  readonly open: Open;

  constructor(open: Open = openAside()) {
    this.open = open;
  }

  take(bytes: ArrayBuffer): Packed {
    return new Packed(this, bytes);
  }

  /** Bytes that all unpacked pictures take. */
  get size() {
    let size = 0;
    for (const picture of this.unpacked) size += picture.size;
    return size;
  }

  makeRoom() {
    let { size } = this;
    for (const picture of this.unpacked) {
      if (size <= room) return;
      if (picture.used === this.turns) continue;
      picture.pack();
      this.unpacked.delete(picture);
      size -= picture.size;
    }
  }
}
