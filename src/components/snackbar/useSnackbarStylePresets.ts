import { useMemo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { KesImageStyle } from '@/components/images/KesImage';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';

export interface SnackbarStyles {
  bar?: StyleProp<ViewStyle>;
  contentContainer?: StyleProp<ViewStyle>;
  imageContainer?: StyleProp<ViewStyle>;
  image?: KesImageStyle;
  text?: StyleProp<TextStyle>;
  closeButton?: { size?: number; color?: string; style?: StyleProp<ViewStyle> };
}

const presetsOf = (rpx: Rpx) => {
  const square = (side: number) => ({ width: rpx(side), height: rpx(side) });
  const smallText = { fontFamily: FontFamily.Normal, fontSize: rpx(12), lineHeight: rpx(18) };
  return {
    default: {
      contentContainer: { paddingHorizontal: rpx(15), paddingVertical: rpx(4) },
      imageContainer: { alignItems: 'center', justifyContent: 'center', marginRight: rpx(15) },
      image: { ...square(34), borderRadius: rpx(4) },
      closeButton: {
        size: rpx(12),
        color: '#777',
        style: {
          ...square(20),
          borderRadius: rpx(20),
          marginLeft: rpx(15),
          backgroundColor: '#CCC',
          alignItems: 'center',
          justifyContent: 'center',
        },
      },
    },
    orderReviewRemind: {
      bar: { borderRadius: rpx(8) },
      contentContainer: { paddingVertical: rpx(10), borderRadius: rpx(8) },
      image: square(50),
      text: smallText,
      closeButton: { size: rpx(24) },
    },
    userBadgeEarned: {
      imageContainer: square(50),
      image: square(44),
      text: { ...smallText, letterSpacing: rpx(-0.24) },
    },
  } satisfies Record<string, SnackbarStyles>;
};

/** The snackbar's styles for each kind of message. Each of them is applied on top of `default`. */
export const useSnackbarStylePresets = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(() => presetsOf(rpx), [rpx]);
};
