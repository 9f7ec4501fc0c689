import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const SearchIcon = drawIcon({
  grid: [27, 27],
  size: [27, 27],
  fill: '#E4FF5F',
  shapes: (color) => (
    <LinePath d="M12 4.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15ZM17.5 17.5l5 5" color={color} width={2} />
  ),
});
