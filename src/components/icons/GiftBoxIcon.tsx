import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const GiftBoxIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => (
    <LinePath
      d="M4 11.5h16V20H4ZM3 7.5h18v4H3ZM12 7.5V20M12 7.5c-1.2-3-2.6-4-4-4a2 2 0 0 0 0 4h8a2 2 0 0 0 0-4c-1.4 0-2.8 1-4 4Z"
      color={color}
    />
  ),
});
