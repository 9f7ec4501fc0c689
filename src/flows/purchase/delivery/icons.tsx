import { memo } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Colors } from '@/components/look/Colors';

export const InfoCircleIcon = drawIcon({
  grid: [14, 14],
  size: [14, 14],
  fill: '#000',
  shapes: (color) => (
    <>
      <Circle cx={7} cy={7} r={6} stroke={color} strokeWidth={1.2} />
      <Path d="M7 6.4v3.4" stroke={color} strokeWidth={1.4} strokeLinecap="round" />
      <Circle cx={7} cy={4.3} r={0.8} fill={color} />
    </>
  ),
});

/** A parcel with its lid open. */
export const BoxIcon = memo(({ size }: { size: number }) => {
  const [id, fill] = useUniqueSvgElementId();
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" style={{ flexShrink: 0 }}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={Colors.LightPurple} />
          <Stop offset="1" stopColor={Colors.Purple} />
        </LinearGradient>
      </Defs>
      <Path fill={fill} d="M6 17h28v16a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2ZM5 15 11 6l9 7-2 2Zm30 0-6-9-9 7 2 2Z" />
      <Path stroke="white" strokeWidth={2} strokeLinecap="round" d="M15 24h10" />
    </Svg>
  );
});
