import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';

/** The picture of a coupon that has none of its own. */
export const DefaultCouponIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 110 110" fill="none">
    <Rect width={110} height={110} rx={12} fill="#EFE9FF" />
    <Circle cx={92} cy={20} r={5} fill={Colors.LightPurple} />
    <Circle cx={17} cy={88} r={7} fill={Colors.LightPurple} opacity={0.6} />
    <G transform="rotate(-14 55 55)">
      <Path d={TICKET} fill={Colors.DarkPurple} opacity={0.25} transform="translate(2 5)" />
      <Path d={TICKET} fill={Colors.Purple} />
      <Path d="M41 37v36" stroke="#EFE9FF" strokeWidth={2} strokeDasharray="3 4" strokeLinecap="round" />
      <Path d="M55 66l18-22" stroke={Colors.Lime} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={56} cy={46} r={4.5} stroke={Colors.Lime} strokeWidth={4} />
      <Circle cx={72} cy={64} r={4.5} stroke={Colors.Lime} strokeWidth={4} />
    </G>
  </Svg>
);

const TICKET =
  'M20 30h70a5 5 0 0 1 5 5v13a7 7 0 0 0 0 14v13a5 5 0 0 1-5 5H20a5 5 0 0 1-5-5V62a7 7 0 0 0 0-14V35a5 5 0 0 1 5-5Z';
