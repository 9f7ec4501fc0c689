import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const ShareIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => (
    <LinePath
      d="M12 15.5V3.8M7.8 7.6 12 3.4l4.2 4.2M7.5 11H6.2A1.7 1.7 0 0 0 4.5 12.7v6.1a1.7 1.7 0 0 0 1.7 1.7h11.6a1.7 1.7 0 0 0 1.7-1.7v-6.1a1.7 1.7 0 0 0-1.7-1.7h-1.3"
      color={color}
    />
  ),
});
