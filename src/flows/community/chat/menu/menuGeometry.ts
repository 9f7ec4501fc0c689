import type { LayoutRectangle } from 'react-native';

/** The side of the list on which the pressed message is shown. */
export type MenuAlignment = 'left' | 'right';

/** Centres the menu above the target, or below it where only that fits within the bounds. */
export const positionMenu = (
  bounds: LayoutRectangle,
  target: LayoutRectangle,
  menu: { width: number; height: number },
  pointerHeight: number,
  alignment: MenuAlignment,
) => {
  const height = menu.height + pointerHeight;
  const center = target.x + target.width / 2;
  const centered = center - menu.width / 2;
  const x =
    alignment === 'right'
      ? Math.min(centered, bounds.x + bounds.width - menu.width)
      : centered < bounds.x
        ? target.x
        : centered;
  const above = target.y - height - pointerHeight;
  const below = target.y + target.height;
  const isBelow = above < bounds.y && below + height < bounds.y + bounds.height;
  return {
    x,
    y: isBelow ? below : above,
    placement: isBelow ? 'bottom' : 'top',
    pointerOffsetX: center - x,
  } as const;
};

export interface BubbleFrame {
  width: number;
  /** Includes the pointer. */
  height: number;
  radius: number;
  strokeWidth: number;
  pointerWidth: number;
  pointerHeight: number;
  pointerLocation: 'top' | 'bottom';
  pointerOffsetX: number;
}

/** The outline of a speech bubble, clockwise from its top left corner. */
export const makeBubblePath = (frame: BubbleFrame) => {
  const { width, height, radius, strokeWidth, pointerWidth, pointerHeight, pointerOffsetX } = frame;
  const pointsUp = frame.pointerLocation === 'top';
  const left = strokeWidth / 2;
  const right = left + width - strokeWidth;
  const top = strokeWidth / 2 + (pointsUp ? pointerHeight : 0);
  const bottom = top + height - strokeWidth - pointerHeight;
  const half = pointerWidth / 2;
  const tip = left + pointerOffsetX - half;
  const line = (x: number, y: number) => `L${x} ${y}`;
  const arc = (x: number, y: number) => `A${radius} ${radius} 0 0 1 ${x} ${y}`;
  return [
    `M${left} ${top + radius}`,
    arc(left + radius, top),
    ...(pointsUp ? [line(tip - half, top), line(tip, top - pointerHeight), line(tip + half, top)] : []),
    line(right - radius, top),
    arc(right, top + radius),
    line(right, bottom - radius),
    arc(right - radius, bottom),
    ...(pointsUp
      ? []
      : [line(tip + half, bottom), line(tip, bottom + pointerHeight), line(tip - half, bottom)]),
    line(left + radius, bottom),
    arc(left, bottom - radius),
    'z',
  ].join(' ');
};
