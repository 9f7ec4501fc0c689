import { GAP, type PosStrategy } from './placement';

/** Places the menu above the item, with both right edges aligned. */
export const stickToBottomRightPosStrategy: PosStrategy = (item, window) => ({
  right: window.width - item.left - item.width,
  bottom: window.height - item.top + GAP,
});
