import { Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

// Both icons are wider than their shapes, which leaves a gap before the title.

export const VideoIcon = drawIcon({
  grid: [20, 10],
  size: [20, 10],
  fill: '#fff',
  shapes: (color) => (
    <>
      <Rect width={10.5} height={10} rx={2} fill={color} />
      <Path d="M11.5 3.7 15 1.2v7.6l-3.5-2.5Z" fill={color} />
    </>
  ),
});

export const PlayIcon = drawIcon({
  grid: [13, 10],
  size: [13, 10],
  fill: '#fff',
  shapes: (color) => <Path d="M0 0l8 5-8 5Z" fill={color} />,
});
