import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gradient2 } from '@/components/look/Gradient2';
import { LabelBadge } from './LabelBadge';

export const EventBadge = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LabelBadge title="EVENT" background={Gradient2} style={style} />
));
