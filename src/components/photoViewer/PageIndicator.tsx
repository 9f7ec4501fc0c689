import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';

interface PageDotProps {
  page: number;
  isCurrent: boolean;
  onPress: (page: number) => void;
}

const PageDot = memo(({ page, isCurrent, onPress }: PageDotProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const size = rpx(isCurrent ? 8 : 6);
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={`Picture ${page + 1}`}
      accessibilityState={{ selected: isCurrent }}
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={() => onPress(page)}
      style={[styles.dot, { width: rpx(24) }]}
    >
      <Animated.View
        style={[
          GROW,
          { width: size, height: size, borderRadius: size / 2 },
          { backgroundColor: isCurrent ? primaryDarkColor : Colors.Gray3 },
        ]}
      />
    </Pressable>
  );
});

interface PageIndicatorProps {
  total: number;
  current: number;
  onChange: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

export const PageIndicator = memo(({ total, current, onChange, style }: PageIndicatorProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={[styles.capsule, { height: rpx(16), borderRadius: rpx(8), paddingHorizontal: rpx(3) }, style]}
    >
      {Array.from({ length: total }, (_, page) => (
        <PageDot key={page.toString()} page={page} isCurrent={page === current} onPress={onChange} />
      ))}
    </View>
  );
});

const GROW = { transitionDuration: 150 } as const;
const styles = StyleSheet.create({
  capsule: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.LightTransparent },
  dot: { height: '100%', alignItems: 'center', justifyContent: 'center' },
});
