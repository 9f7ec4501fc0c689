import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

export const SectionContent = ({
  withoutPadding,
  children,
}: PropsWithChildren<{ withoutPadding?: boolean }>) => {
  const { rpx } = useResponsiveContext();
  return <View style={!withoutPadding && { paddingHorizontal: rpx(16) }}>{children}</View>;
};

export const SectionTitle = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text semiBold role="heading" size={rpx(14)} numberOfLines={1}>
      {title}
    </Typography.Text>
  );
};
