import { randomBytes } from 'node:crypto';

const FIELD = 2n ** 256n - 2n ** 32n - 977n;
const ORDER = 0xfffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364141n;

export interface Point {
  x: bigint;
  y: bigint;
}
/** `isOdd` tells which of the two possible keys has signed. */
export interface Signature {
  r: bigint;
  s: bigint;
  isOdd: boolean;
}

const GENERATOR: Point = {
  x: 0x79be667ef9dcbbac55a06295ce870b07029bfcdb2dce28d959f2815b16f81798n,
  y: 0x483ada7726a3c4655da4fbfc0e1108a8fd17b448a68554199c47d08ffb10d4b8n,
};

const modulo = (value: bigint, modulus: bigint) => ((value % modulus) + modulus) % modulus;

const inverse = (value: bigint, modulus: bigint) => {
  let [a, b, x, y] = [modulo(value, modulus), modulus, 1n, 0n];
  while (a > 1n) {
    const quotient = b / a;
    [a, b, x, y] = [b - quotient * a, a, y - quotient * x, x];
  }
  return modulo(x, modulus);
};

const power = (base: bigint, exponent: bigint) => {
  let result = 1n;
  for (let factor = base, rest = exponent; rest; rest >>= 1n, factor = modulo(factor * factor, FIELD))
    if (rest & 1n) result = modulo(result * factor, FIELD);
  return result;
};

/** Null is the point at infinity. */
const add = (a: Point | null, b: Point | null): Point | null => {
  if (!a || !b) return a ?? b;
  if (a.x === b.x && a.y !== b.y) return null;
  const slope =
    a.x === b.x ? 3n * a.x * a.x * inverse(2n * a.y, FIELD) : (b.y - a.y) * inverse(b.x - a.x, FIELD);
  const x = modulo(slope * slope - a.x - b.x, FIELD);
  return { x, y: modulo(slope * (a.x - x) - a.y, FIELD) };
};

const multiply = (point: Point, times: bigint) => {
  let result: Point | null = null;
  for (let step: Point | null = point, rest = modulo(times, ORDER); rest; rest >>= 1n, step = add(step, step))
    if (rest & 1n) result = add(result, step);
  return result;
};

export const publicKeyOf = (privateKey: bigint) => multiply(GENERATOR, privateKey);

/** Returns the public key that belongs to the signature; null if the signature is invalid. */
export const recoverPublicKey = (digest: bigint, { r, s, isOdd }: Signature): Point | null => {
  if (r <= 0n || r >= ORDER || s <= 0n || s >= ORDER) return null;
  const square = modulo(r * r * r + 7n, FIELD);
  const root = power(square, (FIELD + 1n) / 4n);
  if (modulo(root * root, FIELD) !== square) return null;
  const y = (root & 1n) === (isOdd ? 1n : 0n) ? root : FIELD - root;
  const overR = inverse(r, ORDER);
  return add(multiply(GENERATOR, -digest * overR), multiply({ x: r, y }, s * overR));
};

/** Only for the demo wallets: its running time would reveal something about the key. */
export const sign = (digest: bigint, privateKey: bigint): Signature => {
  const nonce = modulo(BigInt(`0x${randomBytes(40).toString('hex')}`), ORDER - 1n) + 1n;
  const point = multiply(GENERATOR, nonce);
  const r = modulo(point?.x ?? 0n, ORDER);
  const s = modulo(inverse(nonce, ORDER) * (digest + r * privateKey), ORDER);
  if (!point || !r || !s || point.x >= ORDER) return sign(digest, privateKey);
  const isOdd = (point.y & 1n) === 1n;
  // Both s and ORDER - s are valid; by convention only the lower one is used.
  return s > ORDER / 2n ? { r, s: ORDER - s, isOdd: !isOdd } : { r, s, isOdd };
};
