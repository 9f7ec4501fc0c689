import { Circle, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { Colors } from '@/components/look/Colors';

/** Head and shoulders. */
export const UserIcon = drawIcon({
  grid: [1024, 1024],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => (
    <>
      <Circle cx={512} cy={304} r={208} fill={color} />
      <Path
        fill={color}
        d="M512 576c228 0 400 132 400 312 0 40-32 72-72 72H184c-40 0-72-32-72-72 0-180 172-312 400-312Z"
      />
    </>
  ),
});
