import type { ComponentType, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { isWeb } from '@/services/environment';

interface PreviewCellProps {
  onPress?: () => void;
  icon?: ReactNode;
  /** Shown at the end of the row. A chevron by default. */
  accessory?: ReactNode;
  /** Pass a plain `View` for a row that can't be pressed. */
  WrapperView?: ComponentType<
    Pick<TouchableOpacityProps, 'style' | 'onPress' | 'disabled' | 'accessibilityRole' | 'children'>
  >;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One row of a checkout. */
export const PreviewCell = ({
  onPress,
  icon,
  accessory,
  WrapperView = TouchableOpacity,
  style,
  contentContainerStyle,
  children,
}: PreviewCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <WrapperView
      accessibilityRole={onPress && 'button'}
      disabled={!isWeb && !onPress}
      onPress={onPress}
      style={[styles.cell, { minHeight: rpx(44), borderRadius: rpx(10) }, style]}
    >
      <View style={[styles.row, { gap: rpx(10), paddingHorizontal: rpx(14) }, contentContainerStyle]}>
        {icon}
        <View style={styles.filling}>{children}</View>
        {accessory ?? <ChevronRightIcon />}
      </View>
    </WrapperView>
  );
};

const styles = StyleSheet.create({
  cell: {
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Gray6,
    backgroundColor: Colors.White,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  filling: { flex: 1 },
});
