import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const PlusIcon = drawIcon({
  grid: [1024, 1024],
  size: [24, 24],
  shapes: (color) => <LinePath d="M98.5 510.9h826.6M511.8 97.6v826.6" color={color} width={61.4} />,
});
