import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const PhoneIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => (
    <LinePath
      d="M8.2 4H5.5A1.5 1.5 0 0 0 4 5.6C4.4 13.5 10.5 19.6 18.4 20a1.5 1.5 0 0 0 1.6-1.5v-2.7a1.5 1.5 0 0 0-1.2-1.5l-2.3-.5a1.5 1.5 0 0 0-1.5.6l-.6.9a11.5 11.5 0 0 1-5.7-5.7l.9-.6a1.5 1.5 0 0 0 .6-1.5l-.5-2.3A1.5 1.5 0 0 0 8.2 4Z"
      color={color}
    />
  ),
});

export const EmailIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => (
    <LinePath
      d="M5 5.5h14a1.5 1.5 0 0 1 1.5 1.5v10a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 17V7A1.5 1.5 0 0 1 5 5.5ZM4 7l8 6 8-6"
      color={color}
    />
  ),
});
