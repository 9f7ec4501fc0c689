import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const ChevronUpIcon = drawIcon({
  grid: [1024, 1024],
  size: [50, 50],
  fill: '#000',
  shapes: (color) => <LinePath d="M128 640 512 256l384 384" color={color} width={128} />,
});
