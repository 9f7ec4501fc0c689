import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { VariantCategory } from './multiVariants';
import { VariantItem } from './VariantItem';

interface VariantCategoryViewProps {
  category: VariantCategory;
  index: number;
  /** Shows a placeholder for a missing name: among several categories each needs a heading. */
  alwaysShowCategoryName: boolean;
  nonPurchasable?: boolean;
  showQty?: boolean;
  onSelect: (attr: string, value: string) => void;
}

export const VariantCategoryView = memo(
  ({
    category: { attr, name, items },
    index,
    alwaysShowCategoryName,
    nonPurchasable,
    showQty,
    onSelect,
  }: VariantCategoryViewProps) => {
    const { rpx } = useResponsiveContext();
    if (!items.length) return null;
    return (
      <StackLayout spacing={rpx(8)}>
        {(name !== '' || alwaysShowCategoryName) && (
          <Typography.Text semiBold role="heading" size={rpx(12)} color={Colors.Black}>
            {name || `Variants Category ${index + 1}`}
          </Typography.Text>
        )}
        <View role="radiogroup" aria-label={name} style={[styles.chips, { gap: rpx(8) }]}>
          {items.map(({ value, selected, quantity, matches }) => (
            <VariantItem
              key={value}
              attr={attr}
              value={value}
              selected={selected}
              disabled={!matches.length}
              quantity={nonPurchasable ? 0 : quantity}
              showQty={showQty}
              onPress={onSelect}
            />
          ))}
        </View>
      </StackLayout>
    );
  },
);

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } });
