/*
 * Draws a bordered box around its children, with one of two sets of colours depending on dark mode
 * and with sizes scaled by rpx.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface GradientCellContentContainerProps {
  /**
   * Applies to the border itself, whereas contentContainerStyle applies to the view inside it.
   */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const darkLook = {
  colors: ['rgba(191, 191, 191, 0.15)', 'rgba(0, 0, 0, 0.15)'],
  innerBgColor: 'rgba(38, 38, 38, 1)',
} as const;
/**
 * Two equal colours give a plain border through the same gradient component.
 */
const lightLook = { colors: ['#e8e8e8', '#e8e8e8'], innerBgColor: '#fff' } as const;

/** The border and background of all search results. */
export const GradientCellContentContainer = ({
  style,
  contentContainerStyle,
  children,
}: GradientCellContentContainerProps) => {
  // The scaled border width has a floor of 1, so a small scale can't thin it further.
  const { rpx } = useResponsiveContext();
  return (
    <GradientBorder
      {...(useIsDarkMode() ? darkLook : lightLook)}
      borderWidth={Math.max(1, rpx(1.5))}
      borderRadius={rpx(16)}
      style={style}
    >
      <View style={contentContainerStyle}>{children}</View>
    </GradientBorder>
  );
};
