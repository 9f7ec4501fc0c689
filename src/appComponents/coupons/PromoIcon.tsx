import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const PromoIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Purple,
  shapes: (color) => (
    <LinePath
      d="M5 6h14a1.5 1.5 0 0 1 1.5 1.5v2.2a2.4 2.4 0 0 0 0 4.6v2.2A1.5 1.5 0 0 1 19 18H5a1.5 1.5 0 0 1-1.5-1.5v-2.2a2.4 2.4 0 0 0 0-4.6V7.5A1.5 1.5 0 0 1 5 6ZM9.5 14.5l5-5M9.7 9.7v.1M14.3 14.2v.1"
      color={color}
    />
  ),
});
