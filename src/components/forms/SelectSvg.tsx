import Svg, { Circle, Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';

/** The check mark of a selected item. */
export const SelectSvg = ({
  backgroundColor = '#7B4BF6',
  ...svg
}: SvgProps & { backgroundColor?: string }) => {
  const { rpx } = useResponsiveContext();
  const [edgeId, edge] = useUniqueSvgElementId();
  return (
    <Svg width={rpx(24)} height={rpx(25)} fill="none" {...svg} viewBox="0 0 24 25">
      <Defs>
        <LinearGradient id={edgeId} x1={12} y1={2.5} x2={12} y2={22.5} gradientUnits="userSpaceOnUse">
          <Stop stopColor="#7D7D7D" stopOpacity={0.15} />
          <Stop offset={1} stopColor="#DDDDDD" stopOpacity={0.35} />
        </LinearGradient>
      </Defs>
      <Circle cx={12} cy={12.5} r={9.5} fill={backgroundColor} stroke={edge} />
      <Path d="M8.1 11.4 7 12.6l3.6 3.9 6.2-6.9-1.1-1.1-5.1 5.6Z" fill="#F3F3F4" />
    </Svg>
  );
};
