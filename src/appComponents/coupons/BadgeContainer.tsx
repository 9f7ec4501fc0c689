import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const BadgeContainer = memo(({ style, ...view }: ViewProps) => {
  const { rpx } = useResponsiveContext();
  const box = { paddingVertical: rpx(5), paddingHorizontal: rpx(10), borderRadius: rpx(5) };
  return <View {...view} style={[box, style]} />;
});
