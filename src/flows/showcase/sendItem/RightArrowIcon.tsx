import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const RightArrowIcon = drawIcon({
  grid: [28, 28],
  size: [28, 28],
  shapes: (color) => <LinePath d="M5 14h17M15.5 7.5 22 14l-6.5 6.5" color={color} width={2.6} />,
});
