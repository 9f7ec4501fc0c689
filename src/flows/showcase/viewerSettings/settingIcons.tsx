import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const line = (d: string) =>
  drawIcon({
    grid: [24, 24],
    size: [24, 24],
    fill: '#595959',
    shapes: (color) => <LinePath d={d} color={color} />,
  });

export const PurchaseIcon = line('M5.5 8h13l1 12.5h-15ZM8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5');
export const BoltIcon = line('M13.5 3 5 13.8h6L10 21l8.5-10.8h-6Z');
export const HideCommentsIcon = line(
  'M8.5 5H18a2.5 2.5 0 0 1 2.5 2.5v7a2.5 2.5 0 0 1-.9 1.9M16 17h-5l-4 3.5V17H6a2.5 2.5 0 0 1-2.5-2.5v-7c0-.7.3-1.4.8-1.8M4 3.5l16.5 17',
);
export const AddressIcon = line(
  'M12 21s-7-6.2-7-11.5a7 7 0 0 1 14 0C19 14.8 12 21 12 21ZM12 12a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5Z',
);
