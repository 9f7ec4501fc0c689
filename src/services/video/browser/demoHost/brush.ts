export type Canvas = CanvasRenderingContext2D;

export const dot = (
  c: Canvas,
  colour: string,
  x: number,
  y: number,
  width: number,
  height = width,
  turn = 0,
) => {
  c.fillStyle = colour;
  c.beginPath();
  c.ellipse(x, y, width / 2, height / 2, turn, 0, 2 * Math.PI);
  c.fill();
};

export const box = (
  c: Canvas,
  colour: string | CanvasGradient,
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number | number[] = 0,
) => {
  c.fillStyle = colour;
  c.beginPath();
  c.roundRect(x, y, width, height, radius);
  c.fill();
};

export const shape = (c: Canvas, colour: string | CanvasGradient, path: Path2D) => {
  c.fillStyle = colour;
  c.fill(path);
};

export const line = (c: Canvas, colour: string, width: number, path: Path2D) => {
  c.strokeStyle = colour;
  c.lineWidth = width;
  c.lineCap = 'round';
  c.lineJoin = 'round';
  c.stroke(path);
};

/** Runs `draw` with the origin moved to x, y, rotated by `turn` and scaled by `size`. */
export const at = (c: Canvas, x: number, y: number, draw: () => void, { turn = 0, size = 1 } = {}) => {
  c.save();
  c.translate(x, y);
  c.rotate(turn);
  c.scale(size, size);
  draw();
  c.restore();
};

export const fade = (c: Canvas, [x1, y1, x2, y2]: [number, number, number, number], ...colours: string[]) => {
  const gradient = c.createLinearGradient(x1, y1, x2, y2);
  for (const [i, colour] of colours.entries()) gradient.addColorStop(i / (colours.length - 1), colour);
  return gradient;
};

export const glow = (c: Canvas, colour: string, x: number, y: number, radius: number) => {
  const gradient = c.createRadialGradient(x, y, 0, x, y, radius);
  gradient.addColorStop(0, colour);
  gradient.addColorStop(1, 'rgba(255, 255, 255, 0)');
  c.fillStyle = gradient;
  c.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
};
