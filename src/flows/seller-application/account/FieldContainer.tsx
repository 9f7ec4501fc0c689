import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface FieldContainerProps {
  invalid?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const usual = ['rgba(125, 125, 125, 0.15)', 'rgba(221, 221, 221, 0.35)'] as const;
const alarming = ['rgba(252, 52, 77, 0.5)', 'rgba(252, 52, 77, 1)'] as const;

export const FieldContainer = ({ invalid, style, children }: FieldContainerProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <GradientBorder
      colors={invalid ? alarming : usual}
      innerBgColor="#262626"
      borderWidth={1}
      borderRadius={rpx(8)}
      style={[{ height: rpx(44), justifyContent: 'center' }, style]}
    >
      {children}
    </GradientBorder>
  );
};
