import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

/** A disc with the check mark cut out of it. */
export const SelectedIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#fff',
  shapes: (color) => (
    <Path
      d="M12 1.5a10.5 10.5 0 1 0 0 21a10.5 10.5 0 1 0 0 -21ZM10.3 16.9L5.9 12.5L7.5 10.9L10.3 13.7L16.5 7.5L18.1 9.1Z"
      fill={color}
      fillRule="evenodd"
    />
  ),
});
