import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const HollowSelectSvg = drawIcon({
  grid: [16, 16],
  size: [16, 16],
  fill: '#000000',
  shapes: (color) => <LinePath d="M3 8.5 6.5 12 13 4.5" color={color} width={1.6} />,
});
