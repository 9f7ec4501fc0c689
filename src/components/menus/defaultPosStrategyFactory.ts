import { GAP, type PosStrategy } from './placement';

interface DefaultPosStrategyOptions {
  /** As wide as the item. */
  matchItemWidth?: boolean;
  /** With it the menu opens above an item that has more room there. */
  menuSize?: { height: number };
}

/** Under the item, from its outer edge on. */
export const defaultPosStrategyFactory =
  ({ matchItemWidth, menuSize }: DefaultPosStrategyOptions = {}): PosStrategy =>
  (item, window) => {
    const top = item.top + item.height + GAP;
    const bottom = window.height - item.top + GAP;
    const isRoomBelow = !menuSize || top + menuSize.height <= window.height || top <= bottom;
    const isOnTheLeft = item.left + item.width / 2 <= window.width / 2;
    return {
      ...(isRoomBelow ? { top } : { bottom }),
      ...(isOnTheLeft || matchItemWidth
        ? { left: item.left }
        : { right: window.width - item.left - item.width }),
      ...(matchItemWidth && { width: item.width }),
    };
  };
