import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';

interface BadgeDropShadowProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** The shadow of a badge that stands upright, to be drawn below its picture. */
export const BadgeDropShadow = ({ width, style }: BadgeDropShadowProps) => {
  const [id, fill] = useUniqueSvgElementId();
  const height = Math.round((width * 59) / 126);
  return (
    <View pointerEvents="none" style={[{ width, height }, style]}>
      <Svg width={width} height={height} viewBox="0 0 126 59">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" rx="50%" ry="50%">
            <Stop offset="0" stopColor="black" stopOpacity={0.45} />
            <Stop offset="1" stopColor="black" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Ellipse cx={63} cy={29.5} rx={63} ry={14} fill={fill} />
      </Svg>
    </View>
  );
};
