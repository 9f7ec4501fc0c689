import { Circle, Path } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { drawIcon } from './drawIcon';

const body =
  'M176 288h136l56-104a48 48 0 0 1 42-24h204a48 48 0 0 1 42 24l56 104h136a72 72 0 0 1 72 72v416a72 72 0 0 1-72 72H176a72 72 0 0 1-72-72V360a72 72 0 0 1 72-72z';

export const CameraIcon = drawIcon({
  grid: [1024, 1024],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => (
    <>
      <Path d={body} stroke={color} strokeWidth={68} strokeLinejoin="round" />
      <Circle cx={512} cy={552} r={152} stroke={color} strokeWidth={68} />
    </>
  ),
});
