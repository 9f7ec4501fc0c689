import { View, type ViewStyle } from 'react-native';
import type { FadeSidesProps } from './FadeSides';

export const FadeSides = ({ left, right, style, children }: FadeSidesProps) => {
  const stops = `transparent, black ${left * 100}%, black ${(1 - right) * 100}%, transparent`;
  return (
    <View style={[style, { WebkitMaskImage: `linear-gradient(to right, ${stops})` } as ViewStyle]}>
      {children}
    </View>
  );
};
