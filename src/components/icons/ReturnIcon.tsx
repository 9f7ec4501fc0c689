import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const ReturnIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => <LinePath d="M8 4 4 8l4 4M4 8h10.5a5.5 5.5 0 0 1 0 11H7" color={color} />,
});
