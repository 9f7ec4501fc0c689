import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ListingVariant } from '@/domain/listing/Listing';
import { VariantButton } from './VariantButton';

interface VariantCellProps {
  variants: ListingVariant[];
  selectedVariantId: string | undefined;
  onSelectVariant: (variant: ListingVariant) => void;
}

/** A button for each variant of the listing that isn't hidden; one of them is selected. */
export const VariantCell = ({ variants, selectedVariantId, onSelectVariant }: VariantCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="radiogroup" style={[styles.row, { gap: rpx(9) }]}>
      {variants
        .filter(({ hidden }) => !hidden)
        .map((variant) => (
          <VariantButton
            key={variant.id}
            title={variant.name ?? ''}
            mode={variant.id === selectedVariantId ? 'selected' : 'normal'}
            disabled={variant.quantity !== undefined && variant.quantity <= 0}
            onPress={() => onSelectVariant(variant)}
          />
        ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
