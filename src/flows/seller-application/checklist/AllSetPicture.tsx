import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

const STRIPES = [0, 1, 2, 3, 4];
const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

/** A little shop, ready to open. */
export const AllSetPicture = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Svg width={rpx(220)} height={rpx(150)} viewBox="0 0 220 150" style={{ alignSelf: 'center' }}>
      <Ellipse cx={110} cy={136} rx={78} ry={7} fill={Colors.ThroughPurple} />
      <Rect x={58} y={50} width={104} height={86} rx={6} fill="#EDE7FE" />
      <Rect x={70} y={84} width={42} height={32} rx={5} fill={Colors.Lime} />
      <Path d="M124 136V89a5 5 0 0 1 5-5h16a5 5 0 0 1 5 5v47Z" fill={Colors.DarkPurple} />
      {STRIPES.map((stripe) => (
        <Path
          key={stripe}
          d={`M${62 + stripe * 19.2} 28h19.2L${74 + stripe * 24} 58a12 12 0 0 1-24 0Z`}
          fill={stripe % 2 ? Colors.LightPurple : Colors.Purple}
        />
      ))}
      <Circle cx={164} cy={30} r={19} fill={Colors.Lime} stroke={Colors.White} strokeWidth={4} />
      <Path
        d="M156 30l6 6 10-12"
        fill="none"
        stroke={Colors.Black}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d={sparkle(30, 48, 11) + sparkle(192, 86, 8) + sparkle(40, 96, 6)} fill={Colors.LightPurple} />
    </Svg>
  );
};
