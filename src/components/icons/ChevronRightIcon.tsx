import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const ChevronRightIcon = drawIcon({
  grid: [7, 12],
  size: [7, 12],
  fill: 'rgba(60, 60, 67, 0.3)',
  shapes: (color) => <LinePath d="M1 1l5 5-5 5" color={color} />,
});
