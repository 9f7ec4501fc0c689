import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

const line = (d: string, width?: number) =>
  drawIcon({
    grid: [24, 24],
    size: [24, 24],
    fill: Colors.Gray5,
    shapes: (color) => <LinePath d={d} color={color} width={width} />,
  });

export const ResendIcon = line(
  'M4 11V10a3 3 0 0 1 3-3h13M16.5 3.5 20 7l-3.5 3.5M20 13v1a3 3 0 0 1-3 3H4M7.5 13.5 4 17l3.5 3.5',
);
export const TrashIcon = line('M4 6.5h16M9 6.5v-3h6v3M6 6.5l.8 14h10.4l.8-14M10 10.5v6M14 10.5v6');
export const SendIcon = line('M12 19V5M6 11l6-6 6 6', 2.6);

export const PlayIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#333333',
  shapes: (color) => (
    <Path d="M7 4.5v15L19.5 12Z" fill={color} stroke={color} strokeWidth={3} strokeLinejoin="round" />
  ),
});
