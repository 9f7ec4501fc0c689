import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface TopRightActionIconContainerProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The dark circle behind the column's icons, which makes them visible on any video. */
export const TopRightActionIconContainer = ({ style, children }: TopRightActionIconContainerProps) => {
  const { rpx } = useResponsiveContext();
  const round = { width: rpx(50), height: rpx(50), borderRadius: rpx(25) };
  return <Center style={[round, { backgroundColor: 'rgba(0, 0, 0, 0.3)' }, style]}>{children}</Center>;
};
