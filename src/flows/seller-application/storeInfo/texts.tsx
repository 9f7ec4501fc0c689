import type { PropsWithChildren } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const Title = ({ text, required }: { text: string; required?: boolean }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text role="heading" bold mt={rpx(18)} mb={rpx(8)}>
      {text}
      {required && <Typography.Text color={Colors.Red}> *</Typography.Text>}
    </Typography.Text>
  );
};

export const HelpText = ({ children }: PropsWithChildren) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text medium size={rpx(10)} color={Colors.Gray7} mt={rpx(-4)} mb={rpx(8)}>
      {children}
    </Typography.Text>
  );
};

export const HighlightText = ({ children }: PropsWithChildren) => (
  <Typography.Text semiBold color={Colors.Gray1}>
    {children}
  </Typography.Text>
);
