import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { isWeb } from '@/services/environment';

const WIDE_WINDOW = 1280;
const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** Returns the inventory's maximum width and its number of columns. */
export const inventoryGrid = (windowWidth: number, isMobile: boolean, rpx: Rpx) => {
  const widest = rpx(isWeb ? 1280 : 800);
  const maxWidth = isMobile ? windowWidth : Math.min(windowWidth, widest);
  const cellWidth = rpx(windowWidth >= WIDE_WINDOW ? 200 : 160);
  return { maxWidth, numColumns: clamp(Math.round(maxWidth / cellWidth), 3, 8) };
};
