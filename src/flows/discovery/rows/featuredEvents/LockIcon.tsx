import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

export const LockIcon = drawIcon({
  grid: [24, 24],
  size: [20, 20],
  shapes: (color) => (
    <Path
      d="M12 2a5 5 0 0 0-5 5v3H6a2 2 0 0 0-2 2v8a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8a2 2 0 0 0-2-2h-1V7a5 5 0 0 0-5-5Zm-3 8V7a3 3 0 0 1 6 0v3H9Zm3 4a1.6 1.6 0 0 1 .9 2.9V19h-1.8v-2.1A1.6 1.6 0 0 1 12 14Z"
      fill={color}
      fillRule="evenodd"
    />
  ),
});
