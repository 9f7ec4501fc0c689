import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const CloseIcon = drawIcon({
  grid: [1024, 1024],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => <LinePath d="M256 256l512 512M768 256 256 768" color={color} width={80} />,
});
