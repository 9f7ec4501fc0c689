import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Gradient1 } from '@/components/look/Gradient1';
import { LabelBadge } from './LabelBadge';

interface PromotionBadgeProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const PromotionBadge = memo(({ title = 'Featured', ...look }: PromotionBadgeProps) => (
  <LabelBadge title={title} background={Gradient1} {...look} />
));
