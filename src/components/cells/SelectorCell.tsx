import { memo, type ReactNode, type Ref } from 'react';
import {
  ActivityIndicator,
  Platform,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
  type ViewStyle,
} from 'react-native';
import { useFieldColors } from '@/components/forms/useFieldColors';
import { useInputMetrics } from '@/components/forms/useInputMetrics';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface SelectorCellProps
  extends Pick<TouchableOpacityProps, 'accessibilityRole' | 'aria-checked' | 'testID'> {
  ref?: Ref<View>;
  value?: ReactNode;
  placeholder?: string;
  /** Replaces value and placeholder. */
  children?: ReactNode;
  onPress?: () => void;
  readonly?: boolean;
  loading?: boolean;
  /** Replaces the arrow. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a text field. `onPress` should open a chooser for the value. */
export const SelectorCell = memo(
  ({
    value,
    placeholder,
    children,
    onPress,
    readonly = false,
    loading = false,
    icon = readonly ? undefined : <SelectorArrow />,
    style,
    ...touchable
  }: SelectorCellProps) => {
    const { rpx } = useResponsiveContext();
    const { borderRadius, padding, borderWidth, contentHeight } = useInputMetrics();
    const colors = useFieldColors();
    const hasValue = value !== undefined && value !== null && value !== '';
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={hasValue ? undefined : placeholder}
        {...touchable}
        disabled={readonly}
        onPress={onPress}
        style={[
          styles.cell,
          { borderRadius, padding: padding + borderWidth, backgroundColor: colors.fill },
          Platform.OS === 'android' && styles.androidEdge,
          style,
        ]}
      >
        {children ?? (
          <Typography.Text
            medium
            size={rpx(14)}
            lineHeight={contentHeight}
            color={hasValue ? colors.text : colors.hint}
            numberOfLines={1}
            style={styles.text}
          >
            {hasValue ? value : placeholder}
          </Typography.Text>
        )}
        {loading ? (
          <ActivityIndicator size="small" color={colors.hint} style={{ marginLeft: rpx(5) }} />
        ) : (
          icon
        )}
      </TouchableOpacity>
    );
  },
);

const SelectorArrow = () => {
  const { rpx } = useResponsiveContext();
  return <ArrowDownIcon width={rpx(24)} height={rpx(20)} />;
};

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center', boxShadow: '0px 0px 3px rgba(0, 0, 0, 0.1)' },
  androidEdge: { borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(0, 0, 0, 0.1)' },
  text: { flex: 1 },
});
