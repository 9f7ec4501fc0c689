/*
 * Shows one show mode as a radio row of title and description, and hands its mode to `onPress`
 * when pressed. While the mode is disabled, both texts are dimmed, the radio ignores presses, and
 * a red link beneath it leads to `onActionPress` instead.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ShowMode, ShowModeWithInfo } from './ShowMode';
import { ShowModeDescription } from './ShowModeDescription';
import type { DescriptionValues } from './showModeDescriptionAsSegments';

interface ShowModeItemProps {
  showMode: ShowModeWithInfo;
  params: DescriptionValues;
  /** True if the mode needs a pickup address and the seller has none. */
  disabled: boolean;
  isSelected?: boolean;
  /**
   * Without this callback the radio cannot be pressed, but it is not dimmed: only `disabled` does
   * that.
   */
  onPress?: (mode: ShowMode) => void;
  /**
   * Reached only through the link, so it cannot fire while `disabled` is false.
   */
  onActionPress?: () => void;
}

/**
 * The link is a sibling of the radio, not its child, so it stays pressable and fully opaque while
 * the radio is disabled.
 */
export const ShowModeItem = ({
  showMode,
  params,
  disabled,
  isSelected,
  onPress,
  onActionPress,
}: ShowModeItemProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.item, { paddingVertical: rpx(10), marginHorizontal: rpx(14) }]}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={disabled || !onPress}
        onPress={() => onPress?.(showMode.mode)}
      >
        <Typography.Text medium size={rpx(12)} numberOfLines={1} opacity={disabled ? 0.5 : 1}>
          {showMode.title}
        </Typography.Text>
        <ShowModeDescription showMode={showMode} params={params} disabled={disabled} />
      </TouchableOpacity>
      {disabled && (
        <TouchableOpacity
          accessibilityRole="link"
          disabled={!onActionPress}
          onPress={onActionPress}
          hitSlop={5}
        >
          <Typography.Text size={rpx(12)} color={Colors.Red} mt={rpx(4)}>
            Add pickup address to use this show mode.
          </Typography.Text>
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Gray10 },
});
