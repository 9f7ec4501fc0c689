import { Path } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { drawIcon } from './drawIcon';

const wheel =
  'M19.37 10.16L22.09 10.49V13.51L19.37 13.84A7.6 7.6 0 0 1 18.51 15.91L20.2 18.07 18.07 20.2 15.91 18.51A7.6 7.6 0 0 1 13.84 19.37L13.51 22.09H10.49L10.16 19.37A7.6 7.6 0 0 1 8.09 18.51L5.93 20.2 3.8 18.07 5.49 15.91A7.6 7.6 0 0 1 4.63 13.84L1.91 13.51V10.49L4.63 10.16A7.6 7.6 0 0 1 5.49 8.09L3.8 5.93 5.93 3.8 8.09 5.49A7.6 7.6 0 0 1 10.16 4.63L10.49 1.91H13.51L13.84 4.63A7.6 7.6 0 0 1 15.91 5.49L18.07 3.8 20.2 5.93 18.51 8.09A7.6 7.6 0 0 1 19.37 10.16Z';
const hole = 'M12 7.8a4.2 4.2 0 1 0 0 8.4 4.2 4.2 0 0 0 0-8.4Z';

export const GearIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => (
    <Path
      d={wheel + hole}
      fill={color}
      fillRule="evenodd"
      stroke={color}
      strokeWidth={1.3}
      strokeLinejoin="round"
    />
  ),
});
