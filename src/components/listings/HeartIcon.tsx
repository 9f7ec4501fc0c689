import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

/** Shown on products that the viewer has marked as a favourite. */
export const HeartIcon = drawIcon({
  grid: [24, 22],
  size: [20, 18],
  fill: '#FF3D6E',
  shapes: (color) => (
    <Path
      d="M12 20.6C4.9 15.7 1.6 11.9 1.6 7.7 1.6 4.2 4.2 1.6 7.4 1.6c1.9 0 3.6.9 4.6 2.4 1-1.5 2.7-2.4 4.6-2.4 3.2 0 5.8 2.6 5.8 6.1 0 4.2-3.3 8-10.4 12.9Z"
      fill={color}
      stroke="white"
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
  ),
});
