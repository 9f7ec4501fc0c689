import { group } from './pen.mjs';
import { render } from './render.mjs';

const prepared = new Map();

/** Renders the given part of a drawing once. `sprite` then reuses that image instead of drawing everything again. */
export const prepareSprite = async (key, [x, y, width, height], size, draw) => {
  const shifted = () => group({ transform: `translate(${-x} ${-y})` }, draw());
  const image = await render(width, height, shifted, size).png().toBuffer();
  const uri = `data:image/png;base64,${image.toString('base64')}`;
  prepared.set(key, `<image href="${uri}" x="${x}" y="${y}" width="${width}" height="${height}"/>`);
};
export const sprite = (key, draw) => prepared.get(key) ?? draw();
