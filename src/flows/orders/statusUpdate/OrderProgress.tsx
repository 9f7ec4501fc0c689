import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

const NODE = 11;
const ACTIVE_NODE = 14;

interface OrderProgressProps {
  /** The index of the current step, or -1 for none. */
  activeIndex: number;
  numberOfNodes: number;
  /** In design units. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A line with a dot for each step, black up to the active one. */
export const OrderProgress = ({
  activeIndex,
  numberOfNodes,
  width = 171,
  height = 22,
  style,
}: OrderProgressProps) => {
  const { rpx } = useResponsiveContext();
  const spacing = rpx(width) / (numberOfNodes - 1);
  const middle = rpx((height - 1) / 2);
  const line = { ...styles.line, top: middle - 0.5 };
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={numberOfNodes}
      aria-valuenow={activeIndex + 1}
      style={[{ width: rpx(width), height: rpx(19) }, style]}
    >
      <View style={[line, { width: '100%', backgroundColor: Colors.Gray5 }]} />
      <View style={[line, { width: spacing * Math.max(activeIndex, 0), backgroundColor: Colors.Black }]} />
      {[...Array(numberOfNodes).keys()].map((step) => {
        const size = rpx(step === activeIndex ? ACTIVE_NODE : NODE);
        const place = { left: step * spacing - size / 2, top: middle - size / 2, width: size, height: size };
        return (
          <Center
            key={step}
            style={[
              styles.node,
              place,
              { backgroundColor: step <= activeIndex ? Colors.Black : Colors.Gray5 },
            ]}
          >
            {step === activeIndex && step === numberOfNodes - 1 && (
              <Typography.Text size={rpx(9)} lineHeight={rpx(11)} color={Colors.White}>
                ✓
              </Typography.Text>
            )}
          </Center>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, height: StyleSheet.hairlineWidth },
  node: { position: 'absolute', borderRadius: 1000 },
});
