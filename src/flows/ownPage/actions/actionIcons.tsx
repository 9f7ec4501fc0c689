import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

const lineIcon = (d: string) =>
  drawIcon({
    grid: [24, 24],
    size: [20, 20],
    fill: Colors.Lime,
    shapes: (color) => <LinePath d={d} color={color} />,
  });

export const ClockIcon = lineIcon('M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM12 7.5V12l3 2');
export const PlayCircleIcon = lineIcon('M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM10.2 8.6v6.8l5.4-3.4Z');
export const RovantaIcon = lineIcon(
  'M7 4h10a4 4 0 0 1 4 4v5a4 4 0 0 1-4 4h-5.5L7 20.5V17a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4ZM8 10.5h.2M11.9 10.5h.2M15.8 10.5h.2',
);
export const VideoCameraIcon = lineIcon(
  'M5 6.5h8a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2ZM15 10.8l6-3v8.4l-6-3',
);
