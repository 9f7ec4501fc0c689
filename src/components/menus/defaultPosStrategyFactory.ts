import { GAP, type PosStrategy } from './placement';

interface DefaultPosStrategyOptions {
  matchItemWidth?: boolean;
  /** If set, the menu opens above the item when it doesn't fit below and there is more room above. */
  menuSize?: { height: number };
}

/** Places the menu below the item, aligned with the item's edge that is nearer to the side of the window. */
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
