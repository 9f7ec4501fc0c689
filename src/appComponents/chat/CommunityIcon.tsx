import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { Colors } from '@/components/look/Colors';

/** Two speech bubbles, one behind the other. */
export const CommunityIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => (
    <>
      <Path
        fill={color}
        d="M5 2.5h8.5A3.5 3.5 0 0 1 17 6v5a3.5 3.5 0 0 1-3.5 3.5H8.3l-3.2 2.7a.7.7 0 0 1-1.1-.5v-2.35A3.5 3.5 0 0 1 1.5 11V6A3.5 3.5 0 0 1 5 2.5Z"
      />
      <Path
        fill={color}
        opacity={0.6}
        d="M18.6 8h.4a3.5 3.5 0 0 1 3.5 3.5v4a3.5 3.5 0 0 1-2.5 3.35v2.35a.7.7 0 0 1-1.1.5L15.7 19H12a3.5 3.5 0 0 1-3.45-2.9h4.95a5.1 5.1 0 0 0 5.1-5.1Z"
      />
    </>
  ),
});
