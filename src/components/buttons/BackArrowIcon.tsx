import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const BackArrowIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: 'black',
  shapes: (color) => <LinePath d="M20 12H4.5M11 5.5 4.5 12l6.5 6.5" color={color} width={2} />,
});
