import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import type { Duration } from './getDuration';
import { lastSecondsColor } from './lastSecondsColor';
import { lessThanXSecondsRemaining } from './lessThanXSecondsRemaining';

const ring =
  'M12 1.5a10.5 10.5 0 1 0 0 21a10.5 10.5 0 1 0 0 -21ZM12 3.28125a8.71875 8.71875 0 1 1 0 17.4375a8.71875 8.71875 0 1 1 0 -17.4375Z';
const hands =
  'M11.25 7.3125a.75.75 0 0 1 1.5 0V11.62L15.83 13.86a.75.75 0 0 1 -.88 1.21L11.56 12.6A.75.75 0 0 1 11.25 12Z';

const glow = [
  <Stop key="light" offset={0.225139} stopColor="#EEF5DD" />,
  <Stop key="lime" offset={0.430966} stopColor="#C7F009" />,
  <Stop key="green" offset={0.596685} stopColor="#86F702" />,
  <Stop key="deep" offset={0.767026} stopColor="#7DFA00" />,
];

export const CountDownIcon = ({ duration }: { duration: Duration | undefined }) => {
  const { rpx } = useResponsiveContext();
  const [ringId, ringPaint] = useUniqueSvgElementId();
  const [handsId, handsPaint] = useUniqueSvgElementId();
  const isNearEnd = lessThanXSecondsRemaining({ duration });
  return (
    <View style={[styles.fill, { padding: rpx(3) }]}>
      <Svg width={rpx(24)} height={rpx(24)} viewBox="0 0 24 24" fill="none">
        <Defs>
          <RadialGradient
            id={ringId}
            cx={0}
            cy={0}
            r={1}
            gradientUnits="userSpaceOnUse"
            gradientTransform="translate(-3.61765 -4.8) rotate(51.469) scale(56.3743 45.2593)"
          >
            {glow}
          </RadialGradient>
          <RadialGradient
            id={handsId}
            cx={0}
            cy={0}
            r={1}
            gradientUnits="userSpaceOnUse"
            gradientTransform="translate(10.0504 3.6654) rotate(67.9073) scale(21.8867 12.566)"
          >
            {glow}
          </RadialGradient>
        </Defs>
        <Path d={ring} fillRule="evenodd" fill={isNearEnd ? lastSecondsColor : ringPaint} />
        <Path d={hands} fill={isNearEnd ? lastSecondsColor : handsPaint} />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
