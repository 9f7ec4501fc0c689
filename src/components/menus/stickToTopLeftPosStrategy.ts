import { GAP, type PosStrategy } from './placement';

/** Places the menu above the item, with both left edges aligned. */
export const stickToTopLeftPosStrategy: PosStrategy = (item, window) => ({
  left: item.left,
  bottom: window.height - item.top + GAP,
});
