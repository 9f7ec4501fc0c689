import { Circle } from 'react-native-svg';
import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const CheckmarkIcon = drawIcon({
  grid: [24, 25],
  size: [24, 25],
  fill: '#E4FF5F',
  shapes: (color) => (
    <>
      <Circle cx={12} cy={12.5} r={9.609375} stroke={color} strokeWidth={1.78125} />
      <LinePath d="M7.9 12.8l2.8 2.8 5.4-5.6" color={color} />
    </>
  ),
});
