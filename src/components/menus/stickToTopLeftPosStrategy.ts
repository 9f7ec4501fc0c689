import { GAP, type PosStrategy } from './placement';

/** Above the item, from its left edge on. */
export const stickToTopLeftPosStrategy: PosStrategy = (item, window) => ({
  left: item.left,
  bottom: window.height - item.top + GAP,
});
