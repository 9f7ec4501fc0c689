import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** In design units. */
export const kProductNameLineHeight = 12;
export const kProductNameVerticalPadding = 6;
const LINES = 2;

/** The room that a tile keeps for its name, so that tiles in a row are equally high. */
export const useProductNameHeight = () =>
  useResponsiveContext().rpx(LINES * kProductNameLineHeight + 2 * kProductNameVerticalPadding);
