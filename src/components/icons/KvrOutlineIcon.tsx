import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const KvrOutlineIcon = drawIcon({
  grid: [11, 24],
  size: [11, 24],
  shapes: (color) => <LinePath d="M6.8 3.5 1.3 13h4L4.2 20.5 9.7 11h-4Z" color={color} width={1.5} />,
});
