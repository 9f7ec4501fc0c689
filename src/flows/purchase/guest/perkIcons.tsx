import { Circle, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { Colors } from '@/components/look/Colors';

const line = {
  stroke: Colors.Purple,
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const MegaphoneIcon = drawIcon({
  grid: [32, 32],
  size: [32, 32],
  shapes: () => (
    <>
      <Path d="M6 13.5 21 7v17L6 18.5Z" fill={Colors.ThroughPurple} {...line} />
      <Path d="m9.5 20 1.7 6h3.6l-1.5-4.7M25 12.5c1.7 1.7 1.7 4.4 0 6" {...line} />
    </>
  ),
});

export const GiftIcon = drawIcon({
  grid: [32, 32],
  size: [32, 32],
  shapes: () => (
    <>
      <Rect x={6} y={15} width={20} height={12} rx={1.5} fill={Colors.ThroughPurple} {...line} />
      <Path
        d="M4.5 10h23v5h-23ZM16 10v17M16 10c-1.6-4-3.5-5.5-5.5-5.5a2.7 2.7 0 0 0 0 5.5h11a2.7 2.7 0 0 0 0-5.5c-2 0-3.9 1.5-5.5 5.5Z"
        {...line}
      />
    </>
  ),
});

export const TruckIcon = drawIcon({
  grid: [32, 32],
  size: [32, 32],
  shapes: () => (
    <>
      <Path d="M3.5 8.5h15v13h-15Z" fill={Colors.ThroughPurple} {...line} />
      <Path d="M18.5 13h5.5l4.5 4.5v4h-10Z" {...line} />
      <Circle cx={9} cy={22.5} r={2.7} fill={Colors.White} {...line} />
      <Circle cx={23} cy={22.5} r={2.7} fill={Colors.White} {...line} />
    </>
  ),
});
