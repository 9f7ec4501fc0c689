import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

export const SpottingLightIcon = drawIcon({
  grid: [12, 12],
  size: [24, 24],
  fill: '#E4FF5F',
  shapes: (color) => <Path d="M7.2.6 2.3 6.7h2.9L4.6 11.4l5.1-6.5H6.6L7.2.6Z" fill={color} />,
});
