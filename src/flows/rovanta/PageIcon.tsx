import { Circle, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

/** A speech bubble with a check mark. Works on white and on black. */
export const PageIcon = drawIcon({
  grid: [120, 120],
  size: [120, 120],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={60} cy={60} r={58} fill={color} opacity={0.16} />
      <Path
        d="M42 30h36a18 18 0 0 1 18 18v18a18 18 0 0 1-18 18H58L42.5 96.4A2 2 0 0 1 39 95V83.7A18 18 0 0 1 24 66V48a18 18 0 0 1 18-18Z"
        fill={color}
      />
      <LinePath d="M46 57.5l10 10 19-21" color={Colors.Lime} width={7} />
      <Path
        d="M101 14l2.5 7.5 7.5 2.5-7.5 2.5-2.5 7.5-2.5-7.5-7.5-2.5 7.5-2.5ZM14 86l1.7 5.3 5.3 1.7-5.3 1.7-1.7 5.3-1.7-5.3-5.3-1.7 5.3-1.7Z"
        fill={Colors.LightPurple}
      />
    </>
  ),
});
