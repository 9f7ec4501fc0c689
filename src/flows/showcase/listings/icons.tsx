/*
 * Draws two line icons whose strokes take the color that the caller passes in.
 */
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

/** An open box with a plus on it. */
export const InventoryIcon = drawIcon({
  grid: [32, 32],
  size: [36, 36],
  shapes: (color) => (
    <LinePath
      d="M16 28 5 22.5v-12L16 5l11 5.5v6M5 10.5 16 16l11-5.5M16 16v12M23.5 20v8M19.5 24h8"
      color={color}
      width={2}
    />
  ),
});

export const PlusIcon = drawIcon({
  grid: [54, 54],
  size: [54, 54],
  // Both strokes are 28 units long and cross at (27, 27), the centre of the grid.
  shapes: (color) => <LinePath d="M27 13v28M13 27h28" color={color} width={3} />,
});
