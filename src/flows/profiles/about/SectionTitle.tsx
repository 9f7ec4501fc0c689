import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';

interface SectionTitleProps {
  children: ReactNode;
  style?: StyleProp<TextStyle>;
}

export const SectionTitle = ({ children, style }: SectionTitleProps) => (
  <Typography.Title bold level={4} accessibilityRole="header" style={style}>
    {children}
  </Typography.Title>
);
