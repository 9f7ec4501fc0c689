import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

interface VariantItemProps {
  attr: string;
  value: string;
  selected: boolean;
  /** True if no variant has this value together with the other selected ones. */
  disabled: boolean;
  quantity: number;
  /** Whether to show the stock. If undefined, only a low one is shown. */
  showQty?: boolean;
  onPress: (attr: string, value: string) => void;
}

/** The highest stock that counts as low. */
const FEW = 5;

/** One value to choose, with its stock if that is low or `showQty` is set. */
export const VariantItem = memo(
  ({ attr, value, selected, disabled, quantity, showQty, onPress }: VariantItemProps) => {
    const { rpx } = useResponsiveContext();
    const few = usePublicConfig().pdp?.min_inventory_level_for_hide_qty ?? FEW;
    if (!value) return null;
    const isAvailable = !disabled && quantity > 0;
    const showsStock = !disabled && (showQty ?? (quantity > 0 && quantity <= few));
    const stockColor = selected ? Colors.Black : isAvailable ? Colors.Gray2 : Colors.Gray11;
    const border = selected ? 2 : 1;
    return (
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        disabled={!isAvailable}
        onPress={() => onPress(attr, value)}
        style={[
          styles.chip,
          {
            minHeight: rpx(35),
            borderRadius: rpx(10),
            borderWidth: border,
            borderColor: selected ? Colors.Black : Colors.Gray9,
            // The border grows inwards, so that nothing moves.
            paddingHorizontal: rpx(14) - border,
            paddingVertical: rpx(7) - border,
            columnGap: rpx(5),
          },
          !isAvailable && styles.unavailable,
        ]}
      >
        <Typography.Text
          bold
          size={rpx(12)}
          lineHeight={rpx(18)}
          color={isAvailable ? Colors.Black : Colors.Gray12}
          style={styles.value}
        >
          {value}
        </Typography.Text>
        {showsStock && (
          <Typography.Text medium size={rpx(11)} lineHeight={rpx(18)} color={stockColor} numberOfLines={1}>
            {quantity ? `(${quantity} left)` : 'Sold out'}
          </Typography.Text>
        )}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  unavailable: { backgroundColor: Colors.LayoutBG },
  value: { flexShrink: 1 },
});
