export interface BubbleShape {
  width: number;
  height: number;
  /** The outline, as path data. */
  d: string;
  /** How far the tip reaches below the body. */
  tipHeight: number;
}

type Point = readonly [x: number, y: number];

const towards = ([x, y]: Point, [toX, toY]: Point, distance: number): Point => {
  const length = Math.hypot(toX - x, toY - y);
  const part = length ? Math.min(distance / length, 0.5) : 0;
  return [x + (toX - x) * part, y + (toY - y) * part];
};

/**
 * A speech bubble around a content that stands at its top left. The tip hangs from the lower edge, `tipOffset` from
 * the left; the angles are those of its left and right side. The inset keeps the outline's stroke inside the drawing.
 */
export const makeBubble = (
  contentWidth: number,
  contentHeight: number,
  cornerRadius: number,
  inset: number,
  tipOffset: number,
  tipWidth: number,
  tipAngleAlpha: number,
  tipAngleBeta: number,
  tipRadius: number,
  footRadius: number,
): BubbleShape => {
  const [left, top, right, bottom] = [inset, inset, contentWidth - inset, contentHeight - inset];
  const radius = Math.max(0, Math.min(cornerRadius, (right - left) / 2, (bottom - top) / 2));
  const footWidth = Math.max(0, Math.min(tipWidth, right - left - 2 * radius));
  const foot = Math.max(left + radius, Math.min(tipOffset, right - radius - footWidth));
  const tipHeight = footWidth / (1 / Math.tan(tipAngleAlpha) + 1 / Math.tan(tipAngleBeta));
  const tip: Point = [foot + tipHeight / Math.tan(tipAngleAlpha), bottom + tipHeight];

  const corners: [corner: Point, radius: number][] = [
    [[left, top], radius],
    [[right, top], radius],
    [[right, bottom], radius],
    [[foot + footWidth, bottom], footRadius],
    [tip, tipRadius],
    [[foot, bottom], footRadius],
    [[left, bottom], radius],
  ];
  const d = corners.map(([corner, reach], place) => {
    const before = corners.at(place - 1)?.[0] ?? corner;
    const after = corners[(place + 1) % corners.length]?.[0] ?? corner;
    const [start, end] = [towards(corner, before, reach), towards(corner, after, reach)];
    return `${place ? 'L' : 'M'}${start.join(' ')}Q${corner.join(' ')} ${end.join(' ')}`;
  });
  return { width: contentWidth, height: contentHeight + tipHeight, d: `${d.join('')}Z`, tipHeight };
};
