import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

/** A ruler. */
export const SizingGuideIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => (
    <LinePath d="M3 15.6 15.6 3 21 8.4 8.4 21 3 15.6ZM6.6 12l2 2M9.6 9l2.9 2.9M12.6 6l2 2" color={color} />
  ),
});
