import { useMemo } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';

const buttonStylePresets = (rpx: Rpx) => ({
  normalStyle: {
    minWidth: rpx(80),
    minHeight: rpx(50),
    borderRadius: rpx(25),
    paddingVertical: 0,
    paddingHorizontal: rpx(15),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  normalTextStyle: {
    fontFamily: FontFamily.Bold,
    fontSize: rpx(14),
    lineHeight: rpx(22),
    letterSpacing: rpx(-0.34),
  } satisfies TextStyle,
});

export const useButtonStylePresets = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(() => buttonStylePresets(rpx), [rpx]);
};
