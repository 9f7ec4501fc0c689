import sharp from 'sharp';
import { backdrops } from './backdrops.mjs';
import { drawProduct, lookOf, sellerOf } from './catalog.mjs';
import { storeCovers } from './covers.mjs';
import { BLEED, group, picture, scale, seedDice } from './pen.mjs';
import { hostScene } from './scenes.mjs';

/** Renders a drawing, and cuts off the `BLEED` around it. */
export const render = (width, height, draw, size = 1) =>
  sharp(Buffer.from(picture(width, height, draw, size))).extract({
    left: BLEED * size,
    top: BLEED * size,
    width: width * size,
    height: height * size,
  });

export const renderProduct = (name) => {
  seedDice(name);
  const { zoom, set, wall, accent } = lookOf(name);
  return render(600, 600, () => backdrops[set](wall, accent) + scale(zoom, 300, 484, drawProduct(name)));
};

/** A second picture of the product, in its seller's hands. */
export const renderInHands = (name) => {
  seedDice(name);
  const host = sellerOf(name);
  const [, wall, accent] = storeCovers[host];
  const scene = { host, held: name, room: 'circle', wall, accent };
  return render(600, 600, () =>
    scale(10 / 9, 0, 0, group({ transform: 'translate(0 -234)' }, hostScene(scene))),
  );
};
