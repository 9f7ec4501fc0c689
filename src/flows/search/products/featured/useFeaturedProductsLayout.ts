import { Platform } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Dimensions of the featured stores' cards, for a list of the given width. */
export const useFeaturedProductsLayout = (width: number) => {
  const { rpx } = useResponsiveContext();
  const contentWidth = width - 20;
  return {
    margin: rpx(10),
    containerPadding: rpx(10),
    contentWidth,
    cellWidth: contentWidth,
    cellHeight: rpx(283) + (Platform.OS === 'web' ? 10 : 0),
    cornerRadius: rpx(16),
    productImageSize: rpx(111),
    productItemMargin: rpx(10),
    avatarSize: rpx(44),
    showImageSize: rpx(24),
  };
};
