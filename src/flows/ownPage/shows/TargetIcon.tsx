import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

/** Arrows around a circle. */
export const TargetIcon = drawIcon({
  grid: [24, 24],
  size: [12, 12],
  fill: Colors.Gray3,
  shapes: (color) => (
    <LinePath
      d="M20 12a8 8 0 0 1-13.9 5.4M4 12a8 8 0 0 1 13.9-5.4M18.5 2.8v4.1h-4.1M5.5 21.2v-4.1h4.1"
      color={color}
      width={2.2}
    />
  ),
});
