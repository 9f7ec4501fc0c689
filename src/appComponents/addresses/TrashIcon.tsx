/*
 * Draws the trash icon as one path on a 24 by 24 grid, so its lines share colour and width.
 */
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const TrashIcon = drawIcon({
  grid: [24, 24],
  size: [20, 20],
  shapes: (color) => (
    <LinePath
      d="M4 6.5h16M9 6.5V4.2h6v2.3M6 6.5l.9 13.3h10.2L18 6.5M10 10.5v5.5M14 10.5v5.5"
      color={color}
      width={1.6}
    />
  ),
});
