import { memo } from 'react';
import { type LayoutChangeEvent, StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { AnimatedGradientBorder } from './AnimatedGradientBorder';
import { useChipFocus } from './useChipFocus';

interface CellProps {
  label: string;
  index: number;
  isCurrent: boolean;
  currentIndexSharedValue: SharedValue<number>;
  onPress: (index: number) => void;
  onItemLayout: (index: number, x: number) => void;
}

const currentEdge = [Colors.Lime, Colors.Lime] as const;
const otherEdge = ['rgba(191, 191, 191, 0.15)', 'rgba(0, 0, 0, 0.15)'] as const;

export const Cell = memo(
  ({ label, index, isCurrent, currentIndexSharedValue, onPress, onItemLayout }: CellProps) => {
    const { rpx } = useResponsiveContext();
    const ring = useDerivedValue<string>(() =>
      currentIndexSharedValue.value === index ? Colors.Lime : '#000',
    );
    const background = useAnimatedStyle(() => ({
      backgroundColor:
        currentIndexSharedValue.value === index ? 'rgba(0, 0, 0, 0.6)' : 'rgba(99, 99, 99, 0.4)',
    }));
    const box = { height: rpx(44), borderRadius: rpx(22), paddingHorizontal: rpx(14) };
    return (
      <TouchableOpacity
        ref={useChipFocus(label)}
        accessibilityRole="tab"
        aria-selected={isCurrent}
        onPress={() => onPress(index)}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => onItemLayout(index, nativeEvent.layout.x)}
        style={{ marginRight: rpx(4), borderRadius: rpx(22) }}
      >
        <AnimatedGradientBorder
          colors={isCurrent ? currentEdge : otherEdge}
          borderWidth={Math.max(1, rpx(2))}
          borderRadius={rpx(22)}
          innerBgColor={ring}
        >
          <Animated.View style={[styles.centred, box, background]}>
            <Typography.Text
              semiBold
              size={rpx(12)}
              lineHeight={rpx(18)}
              letterSpacing={rpx(-0.36)}
              color="#f3f3f4"
            >
              {label}
            </Typography.Text>
          </Animated.View>
        </AnimatedGradientBorder>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
