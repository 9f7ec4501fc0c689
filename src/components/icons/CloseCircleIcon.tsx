import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const CloseCircleIcon = drawIcon({
  grid: [24, 25],
  size: [24, 24],
  fill: '#F6F7F8',
  shapes: (color) => (
    <LinePath
      d="M12 2.5a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM8.8 9.3l6.4 6.4M15.2 9.3l-6.4 6.4"
      color={color}
      width={1.4}
    />
  ),
});
