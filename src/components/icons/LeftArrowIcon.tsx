import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const LeftArrowIcon = drawIcon({
  grid: [50, 50],
  size: [50, 50],
  fill: '#000',
  shapes: (color) => <LinePath d="M42 25H9M23 11 9 25l14 14" color={color} width={4} />,
});
