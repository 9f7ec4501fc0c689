import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SelectPaymentMethodView, type SelectPaymentMethodViewProps } from './SelectPaymentMethodView';

export interface RoundedPreviewPaymentCellProps extends SelectPaymentMethodViewProps {
  /** Shows the label "Pay with" before `children`. */
  icon?: boolean;
  /** Replaces the chevron at the end of the row. With null, the row can't be expanded. */
  accessory?: ReactNode;
  isError?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The selected payment method. */
  children?: ReactNode;
}

/** A row with the selected payment method, which expands to choose or add another one. */
export const RoundedPreviewPaymentCell = ({
  icon = false,
  accessory,
  isError = false,
  onPress,
  style,
  contentContainerStyle,
  children,
  ...picker
}: RoundedPreviewPaymentCellProps) => {
  const { rpx } = useResponsiveContext();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View
      style={[
        styles.box,
        { padding: rpx(14), gap: rpx(14), borderRadius: rpx(10) },
        isError && { borderColor: Colors.Red },
        style,
      ]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={accessory === null}
        onPress={() => {
          onPress?.();
          setIsOpen(!isOpen);
        }}
        style={[styles.row, { gap: rpx(12) }, contentContainerStyle]}
      >
        {icon && (
          <Typography.Text
            size={rpx(12)}
            lineHeight={rpx(16)}
            color={Colors.Gray2}
            style={{ width: rpx(42) }}
          >
            Pay with
          </Typography.Text>
        )}
        <View style={styles.content}>{children}</View>
        {accessory === undefined ? (
          <View style={isOpen && styles.turned}>
            <ArrowDownIcon size={rpx(24)} fill={isError ? Colors.Red : Colors.DisabledSolid} />
          </View>
        ) : (
          accessory
        )}
      </TouchableOpacity>
      {isOpen && (
        <SelectPaymentMethodView
          {...picker}
          onSelected={async (method) => {
            await picker.onSelected(method);
            close();
          }}
          onPaymentMethodAdded={close}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: 'transparent', backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
