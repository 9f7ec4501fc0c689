import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';

/** Three kinds of goods, and a magnifier that finds the fourth. */
export const CategoriesPicture = ({ size }: { size: number }) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 200 200"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Rect x={18} y={18} width={76} height={76} rx={20} fill={Colors.Purple} />
    <Path d="M46 38q10 9 20 0l14 9-6 11-5-3v21H43V55l-5 3-6-11Z" fill={Colors.White} />
    <Rect x={106} y={18} width={76} height={76} rx={20} fill="#EDE7FE" />
    <Path d="M132 40h24l10 13-22 23-22-23Z" fill={Colors.Purple} />
    <Rect x={18} y={106} width={76} height={76} rx={20} fill={Colors.LightPurple} />
    <Path d="M37 128h30v24a10 10 0 0 1-10 10H47a10 10 0 0 1-10-10Z" fill={Colors.White} />
    <Path d="M67 135h3a8 8 0 0 1 0 16h-3" stroke={Colors.White} strokeWidth={5} />
    <Circle cx={140} cy={140} r={31} fill={Colors.Lime} stroke={Colors.Gray1} strokeWidth={7} />
    <Path d="M163 163l19 19" stroke={Colors.Gray1} strokeWidth={11} />
    <Path d="M140 123l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1Z" fill={Colors.Gray1} />
  </Svg>
);
