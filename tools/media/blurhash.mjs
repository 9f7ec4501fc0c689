const ALPHABET = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
const PARTS = 4;

const digits = (value, length) =>
  Array.from({ length }, (_, i) => ALPHABET[Math.floor(value / 83 ** (length - i - 1)) % 83]).join('');
const toLinear = (value) =>
  value / 255 <= 0.04045 ? value / 255 / 12.92 : ((value / 255 + 0.055) / 1.055) ** 2.4;
const fromLinear = (value) => {
  const v = Math.min(1, Math.max(0, value));
  return Math.round((v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055) * 255);
};

/** Returns a picture's BlurHash, from which apps draw a blurred placeholder. `pixels` holds RGB values, row by row. */
export const blurHash = (pixels, width, height) => {
  const factor = (column, row) => {
    const sum = [0, 0, 0];
    for (let y = 0; y < height; y++)
      for (let x = 0; x < width; x++) {
        const weight = Math.cos((Math.PI * column * x) / width) * Math.cos((Math.PI * row * y) / height);
        for (let c = 0; c < 3; c++) sum[c] += weight * toLinear(pixels[(y * width + x) * 3 + c]);
      }
    return sum.map((value) => (value * (column || row ? 2 : 1)) / (width * height));
  };
  const factors = Array.from({ length: PARTS * PARTS }, (_, i) => factor(i % PARTS, Math.floor(i / PARTS)));
  const [[red, green, blue], ...waves] = factors;
  const strongest = Math.max(...waves.flat().map(Math.abs));
  const scale = Math.min(82, Math.max(0, Math.floor(strongest * 166 - 0.5)));
  const step = (value) => {
    const share = value / ((scale + 1) / 166);
    return Math.min(18, Math.max(0, Math.floor(Math.sign(share) * Math.sqrt(Math.abs(share)) * 9 + 9.5)));
  };
  return (
    digits(PARTS - 1 + (PARTS - 1) * 9, 1) +
    digits(scale, 1) +
    digits((fromLinear(red) << 16) + (fromLinear(green) << 8) + fromLinear(blue), 4) +
    waves.map(([r, g, b]) => digits(step(r) * 361 + step(g) * 19 + step(b), 2)).join('')
  );
};
