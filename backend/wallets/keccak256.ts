const MASK = (1n << 64n) - 1n;
const RATE = 136;
const rotate = (lane: bigint, by: number) => ((lane << BigInt(by)) | (lane >> BigInt(64 - by))) & MASK;

/** Computes the constants bit by bit, with a shift register. */
const roundConstants = () => {
  let register = 1;
  const nextBit = () => {
    const bit = BigInt(register & 1);
    register = (register << 1) ^ (register >> 7 ? 0x171 : 0);
    return bit;
  };
  return Array.from({ length: 24 }, () =>
    [0, 1, 3, 7, 15, 31, 63].reduce((constant, place) => constant | (nextBit() << BigInt(place)), 0n),
  );
};
const ROUNDS = roundConstants();

/** Permutes the 25 lanes of the state. Lane x of row y is at index x + 5y. */
const permute = (state: bigint[]) => {
  const at = (place: number) => state[place] ?? 0n;
  for (const constant of ROUNDS) {
    const columns = [0, 1, 2, 3, 4].map((x) => at(x) ^ at(x + 5) ^ at(x + 10) ^ at(x + 15) ^ at(x + 20));
    const column = (x: number) => columns[x % 5] ?? 0n;
    for (let place = 0; place < 25; place++)
      state[place] = at(place) ^ column((place % 5) + 4) ^ rotate(column((place % 5) + 1), 1);

    let [x, y, moved] = [1, 0, at(1)];
    for (let step = 0; step < 24; step++) {
      [x, y] = [y, (2 * x + 3 * y) % 5];
      const place = x + 5 * y;
      const next = at(place);
      state[place] = rotate(moved, (((step + 1) * (step + 2)) / 2) % 64);
      moved = next;
    }

    for (let row = 0; row < 25; row += 5) {
      const lanes = state.slice(row, row + 5);
      const lane = (place: number) => lanes[place % 5] ?? 0n;
      for (let i = 0; i < 5; i++) state[row + i] = lane(i) ^ (~lane(i + 1) & MASK & lane(i + 2));
    }
    state[0] = at(0) ^ constant;
  }
};

/** Ethereum's hash, Keccak-256. Node's SHA-3 can't be used, because it pads the message differently. */
export const keccak256 = (message: Uint8Array): Buffer => {
  const padded = Buffer.alloc((Math.floor(message.length / RATE) + 1) * RATE);
  padded.set(message);
  padded[message.length] = 0x01;
  padded[padded.length - 1] = (padded[padded.length - 1] ?? 0) | 0x80;

  const state = Array<bigint>(25).fill(0n);
  for (let block = 0; block < padded.length; block += RATE) {
    for (let lane = 0; lane < RATE / 8; lane++)
      state[lane] = (state[lane] ?? 0n) ^ padded.readBigUInt64LE(block + 8 * lane);
    permute(state);
  }
  const digest = Buffer.alloc(32);
  state.slice(0, 4).forEach((lane, i) => {
    digest.writeBigUInt64LE(lane, 8 * i);
  });
  return digest;
};
