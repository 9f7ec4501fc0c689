import { Circle, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const NoVideoIllustration = drawIcon({
  grid: [160, 160],
  size: [160, 160],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={80} cy={80} r={76} fill={Colors.ThroughPurple} />
      <Rect x={50} y={32} width={60} height={96} rx={12} fill="white" stroke={color} strokeWidth={4} />
      <Path d="M73 66v28l22-14z" fill={color} stroke={color} strokeWidth={4} strokeLinejoin="round" />
      <Circle cx={112} cy={120} r={17} fill={Colors.Lime} />
      <LinePath d="M112 128v-16M105 118l7-7 7 7" color={Colors.Black} width={3} />
    </>
  ),
});
