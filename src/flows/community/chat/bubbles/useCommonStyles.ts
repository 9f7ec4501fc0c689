import { useMemo } from 'react';
import type { TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';

/** Text styles of the order and product cards. */
export const useCommonStyles = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(() => {
    const line = (fontFamily: string, size: number, height: number, color: string = Colors.White) => ({
      fontFamily,
      fontSize: rpx(size),
      lineHeight: rpx(height),
      color,
    });
    const { Bold, SemiBold } = FontFamily;
    return {
      orderIdStyle: { ...line(Bold, 11, 14), flexShrink: 1 },
      orderDateStyle: { ...line(SemiBold, 10, 14, 'rgba(255, 255, 255, 0.6)'), marginLeft: rpx(4) },
      orderNameStyle: { ...line(Bold, 12, 20), marginBottom: rpx(4) },
      productNameStyle: { ...line(Bold, 12, 14), marginBottom: rpx(4) },
      priceContainerStyle: { flexDirection: 'row', flexWrap: 'wrap' },
      priceStyle: { ...line(SemiBold, 11, 14, Colors.Lime), marginRight: rpx(5) },
      actualPriceStyle: { ...line(SemiBold, 11, 14, Colors.Gray11), textDecorationLine: 'line-through' },
      orderSenderStyle: line(SemiBold, 12, 20, Colors.Gray11),
      productSenderStyle: line(SemiBold, 12, 18, Colors.Gray11),
    } satisfies Record<string, TextStyle>;
  }, [rpx]);
};
