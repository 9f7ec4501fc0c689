import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';

/** Styles that the pages of the application share. */
export const useSellerApplicationStyles = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () =>
      StyleSheet.create({
        bottomAction: {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          height: rpx(44),
          borderRadius: rpx(22),
          backgroundColor: 'rgba(204, 255, 0, 1)',
        },
        bottomActionDisabled: { backgroundColor: '#BFBFBF' },
        bottomActionText: {
          fontFamily: FontFamily.Bold,
          fontSize: rpx(16),
          lineHeight: rpx(20),
          color: '#000',
        },
        bottomActionTextDisabled: { color: 'rgba(0, 0, 0, 0.75)' },
        fieldLabel: { fontFamily: FontFamily.Bold, fontSize: rpx(14), lineHeight: rpx(20), color: '#fff' },
        field: { marginTop: rpx(8) },
        textLink: { color: '#CF0' },
      }),
    [rpx],
  );
};
