import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const InfoIcon = drawIcon({
  grid: [24, 24],
  size: [16, 16],
  fill: Colors.DisabledSolid,
  shapes: (color) => (
    <>
      <Circle cx={12} cy={12} r={9.5} stroke={color} strokeWidth={1.8} />
      <LinePath d="M12 11v6M12 7.4v.1" color={color} width={2} />
    </>
  ),
});
