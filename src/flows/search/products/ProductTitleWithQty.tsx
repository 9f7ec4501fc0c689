import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isQuantityBadgeNeeded } from '@/components/listings/isQuantityBadgeNeeded';
import { quantityInListing } from '@/components/listings/quantityInListing';
import { Typography } from '@/components/look/Typography';
import type { ProductItem } from '@/domain/listing/ProductItem';

interface ProductTitleWithQtyProps {
  item: ProductItem;
  style?: StyleProp<ViewStyle>;
}

export const ProductTitleWithQty = ({ item, style }: ProductTitleWithQtyProps) => {
  const { rpx } = useResponsiveContext();
  const background = useIsDarkMode() ? '#fff' : '#333';
  const quantity = quantityInListing(item);
  const pill = { height: rpx(22), borderRadius: rpx(11), paddingHorizontal: rpx(10), marginLeft: rpx(15) };
  return (
    <View style={[styles.row, style]}>
      <Typography.Label
        numberOfLines={2}
        ellipsizeMode="tail"
        size={rpx(12)}
        lineHeight={rpx(14)}
        color="#fff"
        style={styles.name}
      >
        {item.name}
      </Typography.Label>
      {isQuantityBadgeNeeded(quantity) && (
        <View style={[styles.pill, pill, { backgroundColor: background }]}>
          <Typography.Label
            semiBold
            size={rpx(12)}
            lineHeight={rpx(18)}
            color={{ dark: '#000', light: '#fff' }}
          >
            {`${quantity} LEFT`}
          </Typography.Label>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1 },
  pill: { justifyContent: 'center', flexShrink: 0 },
});
