import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

const drawShape = (size: number, d: string) =>
  drawIcon({
    grid: [1024, 1024],
    size: [size, size],
    fill: 'white',
    shapes: (color) => <Path d={d} fill={color} />,
  });

export const PlayIcon = drawShape(
  36,
  'M320 186c0-37 40-60 72-41l452 274c71 43 71 143 0 186L392 879c-32 19-72-4-72-41z',
);
export const PauseIcon = drawShape(
  32,
  'M232 192a64 64 0 0 1 64-64h80a64 64 0 0 1 64 64v640a64 64 0 0 1-64 64h-80a64 64 0 0 1-64-64zM584 192a64 64 0 0 1 64-64h80a64 64 0 0 1 64 64v640a64 64 0 0 1-64 64h-80a64 64 0 0 1-64-64z',
);
export const ReplayIcon = drawShape(
  36,
  'M512 192c-98 0-187 40-251 105V192a44 44 0 0 0-88 0v224a44 44 0 0 0 44 44h224a44 44 0 0 0 0-88H312a268 268 0 1 1-60 236 44 44 0 1 0-86 20A356 356 0 1 0 512 192z',
);
