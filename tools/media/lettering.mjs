import { join } from 'node:path';
import sharp from 'sharp';

const fontfile = join(import.meta.dirname, '../../assets/fonts/Sequel-100-Black-45.ttf');
const drawn = new Map();

/** Renders words in the app's display font once. `letters` then places them in any drawing. */
export const prepareLetters = async (words, colours) => {
  for (const word of words)
    for (const colour of colours) {
      const text = `<span foreground="${colour}">${word}</span>`;
      const image = sharp({
        text: { text, font: 'Archivo Show 45, 12', fontfile, rgba: true, dpi: 1200 },
      }).trim();
      const { data, info } = await image.png().toBuffer({ resolveWithObject: true });
      const uri = `data:image/png;base64,${data.toString('base64')}`;
      drawn.set(word + colour, { uri, shape: info.width / info.height });
    }
};

/** The word, `height` high, with its middle at the given point. */
export const letters = (word, colour, x, y, height) => {
  const { uri, shape } = drawn.get(word + colour);
  const width = height * shape;
  return `<image href="${uri}" x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}"/>`;
};
