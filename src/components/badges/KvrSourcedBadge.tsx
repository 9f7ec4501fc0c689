import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Gradient7 } from '@/components/look/Gradient7';
import { LabelBadge } from './LabelBadge';

interface KvrSourcedBadgeProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** Marks products that a brand partner supplies and ships for a store. */
export const KvrSourcedBadge = memo(({ title = 'KVR Sourced', style, titleStyle }: KvrSourcedBadgeProps) => (
  <LabelBadge title={title} background={Gradient7} style={style} textStyle={titleStyle} />
));
