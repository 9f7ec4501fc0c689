import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const ArrowDownIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#8C8C8C',
  shapes: (color) => <LinePath d="M7 9.5l5 5 5-5" color={color} />,
});
