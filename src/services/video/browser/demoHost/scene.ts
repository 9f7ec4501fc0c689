import { at, type Canvas, dot } from './brush';
import { drawArm, drawHoldingFingers, drawHost, drawOpenHand } from './host';
import type { Look } from './look';
import { poseAt } from './pose';
import { drawLamps, drawTable, drawWall, HEIGHT, WIDTH } from './shop';

/** Draws what never moves once, and gives back what draws one moment of the show. */
export const createScene = (canvas: HTMLCanvasElement, look: Look) => {
  const c = contextOf(canvas);
  const size = canvas.width / WIDTH;
  const wall = still(size, (layer) => drawWall(layer, look));
  const table = still(size, (layer) => drawTable(layer, look));
  const { items } = look.products;

  return (seconds: number) => {
    const pose = poseAt(seconds);
    const side = pose.sway * 4;
    const hand = { x: 276 + side, y: 550 - pose.lift * 186 };
    const free = { x: 104 - pose.raised * 44 + side, y: 552 - pose.raised * 234 + pose.nod * 5 };

    c.setTransform(1, 0, 0, 1, 0, 0);
    c.drawImage(wall, 0, 0);
    c.scale(size, size);
    drawLamps(c, seconds);
    at(c, 176, 322, () => drawHost(c, look, pose));

    drawArm(c, look, { x: 114 + side, y: 370 }, { x: 52 + side, y: 450 }, free);
    at(c, free.x, free.y, () => drawOpenHand(c, look), { turn: pose.handTurn - 0.1 });

    drawArm(c, look, { x: 238 + side, y: 370 }, { x: 304 + side, y: 480 }, { x: hand.x + 4, y: hand.y + 24 });
    at(
      c,
      hand.x,
      hand.y,
      () => {
        dot(c, look.skin, 0, 8, 40, 26);
        items[pose.product % items.length]?.(c);
        drawHoldingFingers(c, look);
      },
      { turn: pose.productTurn },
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
