import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';

const bolt =
  'M57.74 13.92A1.8 1.8 0 0 0 54.45 12.8L26.3 54.9A1.8 1.8 0 0 0 27.8 57.7H44.12L42.26 86.08A1.8 1.8 0 0 0 45.55 87.2L73.7 45.1A1.8 1.8 0 0 0 72.2 42.3H55.88Z';

/** The app's logo, for a store that has no picture yet. */
export const WiredAvatarDefaultAvatar = () => {
  const [id, reference] = useUniqueSvgElementId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#8F6BFF" />
          <Stop offset="1" stopColor="#5B2FD6" />
        </LinearGradient>
      </Defs>
      <Rect width="100" height="100" fill={reference} />
      <Path d={bolt} fill="#E4FF5F" />
    </Svg>
  );
};
