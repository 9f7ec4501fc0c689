/*
 * Turns the window's width into a container width and a column count, the two values that
 * `SimpleGrid` takes from its caller.
 */
import { useWindowDimensions } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';

interface GridRule {
  containerMaxWidthInDesktop?: number;
  columnCountInMobile?: number;
  itemWidth: number;
  itemMinGap: number;
}

/** How wide a grid is, and how many cells fit side by side. */
export const useGridLayoutInfo = ({
  containerMaxWidthInDesktop = 1200,
  columnCountInMobile,
  itemWidth,
  itemMinGap,
}: GridRule) => {
  const { width } = useWindowDimensions();
  const isMobile = useIsMobileLayout();
  const containerWidth = isMobile ? width : Math.min(width, containerMaxWidthInDesktop);
  // 1200 wide with cells of 180 and gaps of 20 gives 6 columns. If not even one cell fits, this is
  // 0, which `SimpleGrid` raises to 1.
  const fitting = Math.floor(containerWidth / (itemWidth + itemMinGap));
  return { containerWidth, columnCount: (isMobile && columnCountInMobile) || fitting };
};
