export interface FullInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}
/** One inset for all sides, one for each axis, or one for each side. */
export type LayoutInsets = number | { horizontal: number; vertical: number } | FullInsets;

export const layoutInsetsNormalized = (insets: LayoutInsets): FullInsets => {
  if (typeof insets !== 'number' && 'top' in insets) return insets;
  const { horizontal, vertical } =
    typeof insets === 'number' ? { horizontal: insets, vertical: insets } : insets;
  return { top: vertical, right: horizontal, bottom: vertical, left: horizontal };
};

interface GridLayout {
  gridWidth: number;
  /** May have a fraction, to show a part of the next cell. */
  numberOfColumns: number;
  gridPadding: LayoutInsets;
  cellMargin: LayoutInsets;
  /** Width over height. */
  aspectRatio: number;
  /** Whether margins are only between the cells, so that the outer cells touch the edges of the grid. */
  trim?: boolean;
  maxWidth?: number;
}

/** Returns the size of one cell's content, in whole points. */
export const computeGridLayoutItemSize = ({
  gridWidth,
  numberOfColumns,
  gridPadding,
  cellMargin,
  aspectRatio,
  trim = false,
  maxWidth = Number.POSITIVE_INFINITY,
}: GridLayout): [width: number, height: number] => {
  const padding = layoutInsetsNormalized(gridPadding);
  const margin = layoutInsetsNormalized(cellMargin);
  const room = gridWidth - padding.left - padding.right;
  const exactWidth = trim
    ? (room - margin.right * (numberOfColumns - 1)) / numberOfColumns
    : room / numberOfColumns - margin.left - margin.right;
  const width = Math.min(Math.round(exactWidth), maxWidth);
  return [width, Math.round(width / aspectRatio)];
};
