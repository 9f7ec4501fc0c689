import type { LinearGradientProps } from 'expo-linear-gradient';

type Gradient = Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>;

const along = (end: { x: number; y: number }): Gradient => ({
  colors: ['#FC3440', '#E462EB'],
  locations: [0, 1],
  start: { x: 0, y: 0 },
  end,
});
const horizontal = along({ x: 1, y: 0 });
const vertical = along({ x: 0, y: 1 });

/** The colours of everything that belongs to auctions. */
export const useAuctionLinearGradient = (direction: 'horizontal' | 'vertical' = 'horizontal') =>
  direction === 'horizontal' ? horizontal : vertical;
