const ROOT = Math.sqrt(3);
const corners = [
  [1, 0],
  [3, 0],
  [4, ROOT],
  [3, 2 * ROOT],
  [1, 2 * ROOT],
  [0, ROOT],
] as const;

/** The corners of a hexagon with a flat top, in percent of its box. */
export const hexagonClipPath = (scale: number, offset = { x: 0, y: 0 }): string =>
  corners.map(([x, y]) => `${(x + offset.x) * scale}% ${(y + offset.y) * scale}%`).join(', ');
