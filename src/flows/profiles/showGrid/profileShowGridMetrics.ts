import { computeGridLayoutItemSize, layoutInsetsNormalized } from '@/components/layout/gridLayout';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';

const FEWEST_COLUMNS = 3;
const MOST_COLUMNS = 4;
const COLUMN_WIDTH = 124;
const ASPECT_RATIO = 137 / 195;
const cellMargin = layoutInsetsNormalized(0.5);

/** Sizes for a grid of three columns, or of four if they fit. */
export const profileShowGridMetrics = (containerWidth: number, rpx: Rpx) => {
  const fitting = Math.floor(containerWidth / rpx(COLUMN_WIDTH));
  const numberOfColumns = Math.max(FEWEST_COLUMNS, Math.min(MOST_COLUMNS, fitting));
  const gridPadding = layoutInsetsNormalized({ horizontal: 0, vertical: rpx(2) });
  const [cellWidth, cellHeight] = computeGridLayoutItemSize({
    gridWidth: containerWidth,
    numberOfColumns,
    gridPadding,
    cellMargin,
    aspectRatio: ASPECT_RATIO,
  });
  return { containerWidth, gridPadding, cellMargin, numberOfColumns, cellWidth, cellHeight };
};
