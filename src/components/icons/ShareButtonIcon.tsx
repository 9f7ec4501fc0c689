import { Circle } from 'react-native-svg';
import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

/** Has its own dark disc, to be visible on pictures and videos. */
export const ShareButtonIcon = drawIcon({
  grid: [50, 50],
  size: [50, 50],
  fill: 'white',
  shapes: (color) => (
    <>
      <Circle cx={25} cy={25} r={25} fill="black" fillOpacity={0.3} />
      <LinePath
        d="M25 28.5V15.5M20.5 19.5 25 15l4.5 4.5M20 23.5h-2.5v10.5h15V23.5H30"
        color={color}
        width={2}
      />
    </>
  ),
});
