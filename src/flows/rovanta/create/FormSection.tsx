import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface FormSectionProps {
  label: string;
  /** Shown after the label, in smaller text. */
  hint?: string;
  italicHint?: boolean;
  children: ReactNode;
}

export const FormSection = ({ label, hint, italicHint, children }: FormSectionProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(10) }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: rpx(6) }}>
        <Typography.Text semiBold size={rpx(13)}>
          {label}
        </Typography.Text>
        {hint && (
          <Typography.Text italic={italicHint} size={rpx(11)} color={Colors.Gray2}>
            {hint}
          </Typography.Text>
        )}
      </View>
      {children}
    </View>
  );
};
