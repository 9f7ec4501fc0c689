import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Shadow1Style } from '@/components/look/Shadow1Style';

interface StoreWithListingCardFrameProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const greys = { dark: ['#404040', '#262626'], light: ['#E8E8E8', '#D9D9D9'] } as const;

export const StoreWithListingCardFrame = ({ style, children }: StoreWithListingCardFrameProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  return (
    <LinearGradientBorder
      borderRadius={rpx(16)}
      borderWidth={Math.max(1, rpx(1))}
      insideBackgroundColor={isDarkMode ? '#262626' : 'white'}
      linerGradientColors={isDarkMode ? greys.dark : greys.light}
      style={[!isDarkMode && Shadow1Style, style]}
    >
      {children}
    </LinearGradientBorder>
  );
};
