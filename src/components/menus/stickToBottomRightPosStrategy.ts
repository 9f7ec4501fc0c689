import { GAP, type PosStrategy } from './placement';

/** Above the item, up to its right edge. */
export const stickToBottomRightPosStrategy: PosStrategy = (item, window) => ({
  right: window.width - item.left - item.width,
  bottom: window.height - item.top + GAP,
});
