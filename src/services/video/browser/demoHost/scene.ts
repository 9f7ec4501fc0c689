import { at, type Canvas, dot } from './brush';
import { drawArm, drawHoldingFingers, drawHost, drawOpenHand } from './host';
import type { Look } from './look';
import { poseAt } from './pose';
import { products } from './products';
import { drawLamps, drawTable, drawWall, HEIGHT, WIDTH } from './shop';

/** Draws the still parts once, and returns the function that draws the scene at a given time. */
export const createScene = (canvas: HTMLCanvasElement, look: Look) => {
  const c = contextOf(canvas);
  const size = canvas.width / WIDTH;
  const wall = still(size, (layer) => drawWall(layer, look));
  const table = still(size, (layer) => drawTable(layer, look));
  const goods = products[look.products];

  return (seconds: number) => {
    const pose = poseAt(seconds);
    const x = 164 + pose.sway * 4;
    const product = { x: x + 118, y: 556 - pose.lift * 186 };
    const free = { x: x - 76 - pose.raised * 50, y: 560 - pose.raised * 238 + pose.nod * 5 };

    c.setTransform(1, 0, 0, 1, 0, 0);
    c.drawImage(wall, 0, 0);
    c.scale(size, size);
    drawLamps(c, seconds);
    at(c, x, 322, () => drawHost(c, look, pose), { size: 1.18 });

    drawArm(c, look, { x: x - 72, y: 382 }, { x: x - 140, y: 462 }, free);
    at(c, free.x, free.y, () => drawOpenHand(c, look), { turn: pose.handTurn - 0.1, size: 1.1 });

    drawArm(c, look, { x: x + 72, y: 382 }, { x: x + 138, y: 490 }, { x: product.x + 4, y: product.y + 25 });
    at(
      c,
      product.x,
      product.y,
      () => {
        dot(c, look.skin, 0, 8, 40, 26);
        goods[pose.product % goods.length]?.(c);
        drawHoldingFingers(c, look);
      },
      { turn: pose.productTurn, size: 1.1 },
    );
    c.setTransform(1, 0, 0, 1, 0, 0);
    c.drawImage(table, 0, 0);
  };
};

const still = (size: number, draw: (layer: Canvas) => void) => {
  const layer = document.createElement('canvas');
  layer.width = WIDTH * size;
  layer.height = HEIGHT * size;
  const c = contextOf(layer);
  c.scale(size, size);
  draw(c);
  return layer;
};

const contextOf = (canvas: HTMLCanvasElement) => {
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser can not draw.');
  return context;
};
