import type { StyleProp, ViewStyle } from 'react-native';
import { BlurBadge } from './BlurBadge';

export const PracticeModeBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <BlurBadge title="Practice Mode" style={style} />
);
