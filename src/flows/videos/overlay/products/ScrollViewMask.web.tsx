import { View, type ViewStyle } from 'react-native';
import type { ScrollViewMaskProps } from './ScrollViewMaskProps';

export const ScrollViewMask = ({
  leadingMask,
  trailingMask,
  orientation,
  location,
  style,
  children,
}: ScrollViewMaskProps) => {
  const direction = orientation === 'horizontal' ? 'to right' : 'to bottom';
  const edge = (isFading?: boolean) => (isFading ? 'transparent' : 'black');
  const stops = `${edge(leadingMask)}, black ${location * 100}% ${100 - location * 100}%, ${edge(trailingMask)}`;
  const mask = { WebkitMaskImage: `linear-gradient(${direction}, ${stops})` } as ViewStyle;
  return <View style={[style, mask]}>{children}</View>;
};
