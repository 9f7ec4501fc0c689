import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const HouseIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => <LinePath d="M3 11.5 12 4l9 7.5M5.5 9.5V20h13V9.5M10 20v-6h4v6" color={color} />,
});

export const ParcelPinIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => (
    <LinePath
      d="M12 21s-7-6.2-7-11.3a7 7 0 0 1 14 0C19 14.8 12 21 12 21ZM12 12.3a2.6 2.6 0 1 0 0-5.2 2.6 2.6 0 0 0 0 5.2Z"
      color={color}
    />
  ),
});
