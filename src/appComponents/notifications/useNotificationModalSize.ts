import { useWindowDimensions } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const useNotificationModalSize = () => {
  const { rpx } = useResponsiveContext();
  const window = useWindowDimensions();
  const isMobile = useIsMobileLayout();
  const width = isMobile ? Math.min(rpx(375), 0.85 * window.width) : rpx(375);
  return { width, height: rpx(460) };
};
