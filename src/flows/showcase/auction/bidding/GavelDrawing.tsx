import Svg, { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';

export const GavelDrawing = ({ size }: { size: number }) => {
  const [id, fill] = useUniqueSvgElementId();
  return (
    <Svg width={size} height={size} viewBox="0 0 96 96">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#FC3440" />
          <Stop offset="1" stopColor="#E462EB" />
        </LinearGradient>
      </Defs>
      <G transform="rotate(-42 46 40)" fill={fill}>
        <Rect x="30" y="20" width="32" height="34" rx="4" />
        <Rect x="25" y="13" width="42" height="10" rx="5" />
        <Rect x="25" y="51" width="42" height="10" rx="5" />
        <Rect x="62" y="33" width="40" height="8" rx="4" />
      </G>
      <Rect x="14" y="80" width="46" height="8" rx="4" fill="#262626" />
      <Path
        d="M8 58l-5 3M14 68l-4 5M64 70l4 5"
        stroke="#E462EB"
        strokeWidth="3"
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
};
