import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const BadgeBackIcon = drawIcon({
  grid: [12, 12],
  size: [12, 12],
  fill: 'black',
  shapes: (color) => <LinePath d="M7.8 1.8 3.6 6l4.2 4.2" color={color} width={1.8} />,
});
