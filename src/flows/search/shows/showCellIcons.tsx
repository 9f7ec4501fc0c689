import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const ClockIcon = drawIcon({
  grid: [14, 14],
  size: [14, 14],
  fill: '#000',
  shapes: (color) => (
    <LinePath d="M7 1.5a5.5 5.5 0 1 0 0 11 5.5 5.5 0 0 0 0-11ZM7 4v3.2l2 1.3" color={color} width={1.2} />
  ),
});

export const CheckIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => <LinePath d="M4.5 12.5l5 5 10-11" color={color} width={3} />,
});
