import { Dimensions } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';

/** The screen size for which the pages are designed. */
const design = { width: 375, height: 812 };

const within = (least: number, scale: number, most: number) => Math.min(Math.max(scale, least), most);

/** Scales like `rpx`, but needs no context, returns whole points, and also shrinks in low windows. */
export const spx: Rpx = (units, { round = true, ignoreHeight = false } = {}) => {
  const { width, height } = Dimensions.get('window');
  const byWidth = within(0.85, width / design.width, 1.15);
  const scale = ignoreHeight ? byWidth : Math.min(byWidth, within(0.85, height / design.height, 1.15));
  return round ? Math.round(units * scale) : units * scale;
};
