import { Platform } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';

/** For pages with text fields: keeps the focused field above the keyboard. */
export const useSellerApplicationPage = () => {
  const { rpx } = useResponsiveContext();
  useSetIQKeyboardManager(true, Platform.OS === 'ios' ? rpx(60) : undefined);
};
