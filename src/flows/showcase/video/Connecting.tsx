import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Line, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Two phones that look for each other. */
const TwoPhones = drawIcon({
  grid: [64, 38],
  size: [64, 38],
  fill: '#ffffff',
  shapes: (color) => (
    <>
      <Rect x={1.5} y={1.5} width={19} height={35} rx={4} stroke={color} strokeWidth={3} />
      <Rect x={43.5} y={1.5} width={19} height={35} rx={4} stroke={color} strokeWidth={3} />
      <Line x1={8} y1={31} x2={14} y2={31} stroke={color} strokeWidth={2} strokeLinecap="round" />
      <Line x1={50} y1={31} x2={56} y2={31} stroke={color} strokeWidth={2} strokeLinecap="round" />
      {[26, 32, 38].map((x) => (
        <Circle key={x} cx={x} cy={19} r={2} fill={color} />
      ))}
    </>
  ),
});

/** The placeholder for a streamer whose video hasn't arrived yet. */
export const Connecting = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.place, { gap: rpx(10) }, style]}>
      <TwoPhones width={rpx(64)} height={rpx(38)} />
      <Typography.H1 size={rpx(24)} color="#ffffff" numberOfLines={1}>
        Connecting...
      </Typography.H1>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Gray1 },
});
