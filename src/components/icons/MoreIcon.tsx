import { Circle } from 'react-native-svg';
import { drawIcon } from './drawIcon';

export const MoreIcon = drawIcon({
  grid: [24, 24],
  size: [16, 16],
  fill: 'black',
  shapes: (color) => (
    <>
      {[4, 12, 20].map((x) => (
        <Circle key={x} cx={x} cy={12} r={2} fill={color} />
      ))}
    </>
  ),
});
