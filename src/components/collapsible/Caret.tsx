import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { ChevronUpIcon } from './ChevronUpIcon';

interface CaretProps {
  style?: ComponentProps<typeof Animated.View>['style'];
  color?: string;
  size?: number;
}

export const Caret = ({ style, color = '#000', size = 32 }: CaretProps) => (
  <Animated.View style={style}>
    <ChevronUpIcon size={size} fill={color} />
  </Animated.View>
);
