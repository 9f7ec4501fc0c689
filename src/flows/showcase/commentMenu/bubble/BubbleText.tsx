import type { ReactNode } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const BubbleText = (props: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(16)} {...props} />;
};

interface ContentWithLabelProps {
  label: string;
  color: string;
  /** The text under the label, on as many lines as it needs. */
  children: ReactNode;
}

export const ContentWithLabel = ({ label, color, children }: ContentWithLabelProps) => (
  <>
    <BubbleText color={color} numberOfLines={1}>
      {label}
    </BubbleText>
    <BubbleText color={color}>{children}</BubbleText>
  </>
);
