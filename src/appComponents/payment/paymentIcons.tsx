import { Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const CardIcon = drawIcon({
  grid: [30, 24],
  size: [30, 24],
  fill: '#000000',
  shapes: (color) => (
    <>
      <Rect x={2} y={3} width={26} height={18} rx={3.5} stroke={color} strokeWidth={1.6} />
      <LinePath d="M2.5 9h25M6.5 16h5" color={color} width={1.8} />
    </>
  ),
});

const apple =
  'M12 8C10.9 8 10 7.3 8.7 7.3 6.2 7.3 4.3 9.5 4.3 12.7 4.3 16.9 7 21 9.2 21 10.3 21 10.8 20.3 12.2 20.3S14 21 15.1 21C16.9 21 18.7 18.4 19.4 16.2 17.7 15.5 16.8 14.1 16.8 12.5 16.8 11 17.6 9.8 18.8 9.1 17.9 7.9 16.6 7.3 15.3 7.3 14 7.3 13.1 8 12 8ZM11.9 6.7C11.8 4.6 13.4 2.8 15.4 2.6 15.6 4.8 13.8 6.7 11.9 6.7Z';
export const ApplePayIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000000',
  shapes: (color) => <Path d={apple} fill={color} />,
});
