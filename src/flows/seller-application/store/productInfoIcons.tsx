import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const line = (d: string) =>
  drawIcon({
    grid: [24, 24],
    size: [20, 20],
    fill: '#CCFF00',
    shapes: (color) => <LinePath d={d} color={color} />,
  });

export const CurrencyIcon = line(
  'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM15 9.3c-.4-1.1-1.5-1.7-3-1.7-1.7 0-3 .8-3 2.2 0 3 6 1.4 6 4.4 0 1.4-1.3 2.2-3 2.2-1.6 0-2.8-.7-3.1-1.9M12 6v12',
);
export const TruckIcon = line(
  'M2.5 6.5h11.5v10H2.5ZM14 10h4l3.5 3.3v3.2H14M7 16.5a2 2 0 1 0 .01 0M17.5 16.5a2 2 0 1 0 .01 0',
);
export const PackageIcon = line(
  'M12 3l8 4.3v9.4L12 21l-8-4.3V7.3ZM4.3 7.5 12 11.7l7.7-4.2M12 11.7V21M8 5.2l7.8 4.3',
);
