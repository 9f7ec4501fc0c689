import { memo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface ProfileTabItemLabelProps {
  text: string;
  color: string;
  focused: boolean;
}

export const ProfileTabItemLabel = memo(({ text, color, focused }: ProfileTabItemLabelProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      bold={focused}
      semiBold={!focused}
      align="center"
      numberOfLines={1}
      color={color}
      size={rpx(14)}
      lineHeight={rpx(20)}
    >
      {text}
    </Typography.Text>
  );
});
