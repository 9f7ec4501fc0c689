import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { SafeHaptics } from './SafeHaptics';

interface SegmentControlProps {
  segments: readonly string[];
  selectedIndex: number;
  onSelectedIndexChange?: (index: number) => void;
  rounded?: boolean;
  isDarkMode?: boolean;
  style?: StyleProp<ViewStyle>;
  sliderStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
}

const looks = {
  light: { bar: '#e8e8e8', slider: '#fff', text: Colors.Gray2 },
  dark: { bar: '#181818', slider: '#363636', text: Colors.White },
};
const slide = { duration: 150, easing: Easing.linear };

/** The parent component holds the selection: the slider moves once `selectedIndex` changes. */
export const SegmentControl = memo(
  ({
    segments,
    selectedIndex,
    onSelectedIndexChange,
    rounded = false,
    isDarkMode = false,
    style,
    sliderStyle,
    textStyle,
    activeTextStyle,
  }: SegmentControlProps) => {
    const { rpx } = useResponsiveContext();
    const look = looks[isDarkMode ? 'dark' : 'light'];
    const barWidth = useSharedValue(0);
    const count = segments.length;
    const slidingStyle = useAnimatedStyle(() => {
      const width = barWidth.value && (barWidth.value - 4) / count;
      return { width, transform: [{ translateX: withTiming(selectedIndex * width, slide) }] };
    });
    const press = (index: number) => {
      SafeHaptics.selection();
      if (index !== selectedIndex) onSelectedIndexChange?.(index);
    };
    return (
      <View
        role="tablist"
        onLayout={({ nativeEvent }) => {
          if (nativeEvent.layout.width) barWidth.value = nativeEvent.layout.width;
        }}
        style={[{ height: rpx(38), backgroundColor: look.bar, borderRadius: rpx(rounded ? 38 : 14) }, style]}
      >
        <Animated.View
          style={[
            {
              position: 'absolute',
              left: rpx(2),
              top: rpx(2),
              bottom: rpx(2),
              backgroundColor: look.slider,
              borderRadius: rpx(rounded ? 34 : 12),
            },
            sliderStyle,
            slidingStyle,
          ]}
        />
        <View style={styles.segments}>
          {segments.map((segment, index) => (
            <Segment
              // biome-ignore lint/suspicious/noArrayIndexKey: two segments may read the same, and none keeps a state
              key={index}
              text={segment}
              isSelected={index === selectedIndex}
              onPress={() => press(index)}
              style={[
                { fontFamily: FontFamily.Bold, fontSize: rpx(10), lineHeight: rpx(12), color: look.text },
                textStyle,
                index === selectedIndex && activeTextStyle,
              ]}
            />
          ))}
        </View>
      </View>
    );
  },
);

interface SegmentProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
  style: StyleProp<TextStyle>;
}

const Segment = ({ text, isSelected, onPress, style }: SegmentProps) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={styles.segment}
  >
    <Text numberOfLines={1} style={[styles.text, style]}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  segments: { flex: 1, flexDirection: 'row' },
  segment: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
