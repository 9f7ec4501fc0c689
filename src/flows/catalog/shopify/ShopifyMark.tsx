import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

/** A green shopping bag. */
export const ShopifyMark = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#5E8E3E',
  shapes: (color) => (
    <>
      <LinePath d="M8.5 8V6a3.5 3.5 0 0 1 7 0v2" color={color} width={1.5} />
      <Path
        d="M5.5 6.5h13a1 1 0 0 1 1 .9l1.3 13a1.5 1.5 0 0 1-1.5 1.6H4.7a1.5 1.5 0 0 1-1.5-1.6l1.3-13a1 1 0 0 1 1-.9Z"
        fill={color}
      />
      <LinePath
        d="M14.4 11c-1.5-1-4.6-.8-4.6 1.2 0 2.3 4.5 1.5 4.5 4 0 2.1-3.3 2.2-4.9 1"
        color={Colors.White}
        width={1.7}
      />
    </>
  ),
});
