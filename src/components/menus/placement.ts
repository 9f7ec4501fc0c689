export interface ItemRect {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface WindowSize {
  width: number;
  height: number;
}

/** Distances of a menu's edges from those of the screen. */
export interface MenuPlacement {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  width?: number;
}

/** Decides where the menu of an item opens. */
export type PosStrategy = (item: ItemRect, window: WindowSize) => MenuPlacement;

export const GAP = 6;

/** Minimum distance between a menu and the edges of the screen. */
const MARGIN = 8;

/** How far a menu of that size has to be moved to be wholly in view. */
export const shiftIntoView = (
  { top, bottom, left, right }: MenuPlacement,
  menu: WindowSize,
  window: WindowSize,
) => {
  const correction = (start: number, size: number, room: number) =>
    Math.max(MARGIN, Math.min(start, room - MARGIN - size)) - start;
  return {
    x: correction(left ?? window.width - (right ?? 0) - menu.width, menu.width, window.width),
    y: correction(top ?? window.height - (bottom ?? 0) - menu.height, menu.height, window.height),
  };
};
