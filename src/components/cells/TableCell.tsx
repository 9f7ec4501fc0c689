import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface TableCellProps extends Pick<TouchableOpacityProps, 'onPress' | 'onLongPress' | 'testID'> {
  title?: string;
  /** Rendered after the title, or instead of it if there is none. */
  renderTitle?: () => ReactNode;
  renderIcon?: () => ReactNode;
  subtitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  theme?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
}

/** In ms. Long enough that nobody triggers `onLongPress` by accident. */
const LONG_PRESS_DELAY = 3000;

export const TableCell = ({
  title,
  renderTitle,
  renderIcon,
  subtitle,
  subTitleStyle,
  disabled = false,
  theme,
  style,
  ...touchable
}: TableCellProps) => {
  const { rpx } = useResponsiveContext();
  const isDark = theme === 'dark';
  const color = isDark ? Colors.White : Colors.Black;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...touchable}
      delayLongPress={LONG_PRESS_DELAY}
      disabled={disabled}
      style={[
        styles.cell,
        {
          minHeight: rpx(44),
          paddingVertical: rpx(5),
          paddingHorizontal: rpx(16),
          backgroundColor: isDark ? 'black' : 'white',
        },
        style,
      ]}
    >
      {renderIcon?.()}
      {!!title && (
        <Typography.Body
          regular
          size={rpx(13)}
          color={color}
          opacity={disabled ? 0.25 : 1}
          mr={rpx(10)}
          style={subtitle ? styles.whole : styles.free}
        >
          {title}
        </Typography.Body>
      )}
      {renderTitle?.()}
      {!title && !renderTitle && <View style={styles.free} />}
      {!!subtitle && (
        <Typography.Body color={color} numberOfLines={1} mr={rpx(10)} style={[styles.rest, subTitleStyle]}>
          {subtitle}
        </Typography.Body>
      )}
      <ChevronRightIcon fill={isDark ? '#efefef' : 'rgba(60, 60, 67, 0.3)'} style={styles.arrow} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center' },
  free: { flex: 1 },
  whole: { flexGrow: 1, flexShrink: 0 },
  rest: { flexShrink: 1 },
  arrow: { flexShrink: 0 },
});
