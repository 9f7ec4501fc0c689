import { Circle } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

const size: [number, number] = [24, 24];

export const CheckedFillIcon = drawIcon({
  grid: size,
  size,
  fill: Colors.Lime,
  shapes: (color) => (
    <>
      <Circle cx={12} cy={12} r={10} fill={color} />
      <LinePath d="M7.8 12.3l2.9 2.9 5.5-5.9" color="#000" width={2.2} />
    </>
  ),
});

export const UncheckedIcon = drawIcon({
  grid: size,
  size,
  shapes: (color) => <Circle cx={12} cy={12} r={9.2} stroke={color} strokeWidth={1.6} />,
});
