import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { LinerGradientBorderPropsPresets } from '@/components/buttons/LinerGradientBorderPropsPresets';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface RoundedPreviewCellProps {
  icon?: ReactNode;
  iconStyle?: StyleProp<ViewStyle>;
  /** Shown at the end of the row. By default a chevron; null for nothing. */
  accessory?: ReactNode;
  onPress?: () => void;
  /** Replaces the pressable row, for example with a plain view in cells that hold a text field. */
  WrapperView?: ComponentType<{ style?: StyleProp<ViewStyle>; children?: ReactNode; onPress?: () => void }>;
  noGradientBorder?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PressableRow = ({ onPress, ...view }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) => (
  <TouchableOpacity accessibilityRole={onPress && 'button'} disabled={!onPress} onPress={onPress} {...view} />
);

export const RoundedPreviewCell = ({
  icon,
  iconStyle,
  accessory = <ChevronRightIcon />,
  onPress,
  WrapperView = PressableRow,
  noGradientBorder = false,
  contentContainerStyle,
  style,
  children,
}: RoundedPreviewCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <WrapperView onPress={onPress} style={style}>
      <LinearGradientBorder
        {...LinerGradientBorderPropsPresets.asShadow}
        borderWidth={noGradientBorder ? 0 : 1}
        borderRadius={rpx(10)}
      >
        <View
          style={[
            styles.row,
            { minHeight: rpx(46), gap: rpx(10), paddingVertical: rpx(8), paddingHorizontal: rpx(14) },
            contentContainerStyle,
          ]}
        >
          {icon && <View style={iconStyle}>{icon}</View>}
          <View style={styles.content}>{children}</View>
          {accessory}
        </View>
      </LinearGradientBorder>
    </WrapperView>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
});
