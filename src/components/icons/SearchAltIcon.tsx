import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const SearchAltIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  shapes: (color) => (
    <LinePath d="M10 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM16 16l6 6" color={color} width={2.8} />
  ),
});
