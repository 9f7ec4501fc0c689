import { formatRelative } from 'date-fns/formatRelative';
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigateToProductItem } from '@/appComponents/listings/useNavigateToProductItem';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { OrderListing } from '@/domain/order/OrderListing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { type BoxProps, ListViewText, TextStyled, useRowPadding } from './ListView';

const states = {
  refunded: { text: 'Refunded', color: '#096DD9' },
  partiallyRefunded: { text: 'Partially Refunded', color: '#096DD9' },
  cancelled: { text: 'Canceled', color: '#A8071A' },
};

const StateLine = ({ status, belongsOrder: { createdAt } }: OrderListing) => {
  const { rpx } = useResponsiveContext();
  return status === 'normal' ? (
    <ListViewText semiBold size={rpx(10)} color={Colors.Gray7}>
      {createdAt && formatRelative(createdAt, new Date())}
    </ListViewText>
  ) : (
    <ListViewText semiBold size={rpx(10)} color={states[status].color} textTransform="uppercase">
      {states[status].text}
    </ListViewText>
  );
};

const PriceLine = ({ listing, variantId, quantity, sendItemPrice, belongsOrder }: OrderListing) => {
  const { rpx } = useResponsiveContext();
  const variants = useMemo(
    () => listing.variants?.filter(({ id }) => id === variantId) ?? [],
    [listing.variants, variantId],
  );
  const { displayText } = useSynthesizedListingPriceInfo({ ...listing, variants }, { prefer: 'variant' });
  const isSent = typeof sendItemPrice === 'number';
  const times = quantity > 1 ? `${quantity} x ` : '';
  const size = rpx(11);
  return (
    <View style={[styles.prices, { columnGap: rpx(6) }]}>
      <ListViewText size={size} color={Colors.Gray7}>
        {belongsOrder.orderNumber}
      </ListViewText>
      {!isSent && displayText.originalPrice && (
        <ListViewText size={size} color={Colors.Gray7} decorationLine="line-through">
          {times + displayText.originalPrice}
        </ListViewText>
      )}
      <ListViewText size={size} numberOfLines={1}>
        <ListViewText color={Colors.DisabledSolid}>{times}</ListViewText>
        {isSent ? priceFormatter.format(sendItemPrice) : displayText.price}
      </ListViewText>
    </View>
  );
};

interface OrderListingDetailCellContentProps extends Pick<BoxProps, 'style'> {
  listing: OrderListing;
  sellerId: string | undefined;
  rightSide?: ReactNode;
}

/** One item of an order. Its picture and its name open the product. */
export const OrderListingDetailCellContent = ({
  listing: row,
  sellerId = '',
  rightSide,
  style,
}: OrderListingDetailCellContentProps) => {
  const { rpx } = useResponsiveContext();
  const navigateToProduct = useNavigateToProductItem();
  const { listing, variantId } = row;
  const variantName = listing.variants?.find(({ id }) => id === variantId)?.name;
  const open = () =>
    navigateToProduct({ ...listing, sellerId, listingId: listing.id }, { scene: 'order_detail_item' });
  return (
    <View style={[styles.row, useRowPadding(), { gap: rpx(10) }, style]}>
      <TouchableOpacity accessible={false} focusable={false} onPress={open}>
        <KesImage
          uri={listing.defaultImage}
          resizeTo={listingThumbnail}
          resizeMode="cover"
          style={{ width: rpx(40), height: rpx(40), borderRadius: rpx(4), overflow: 'hidden' }}
        />
      </TouchableOpacity>
      <View style={styles.lines}>
        <StateLine {...row} />
        <TouchableOpacity accessibilityRole="link" onPress={open} style={styles.name}>
          <TextStyled size={rpx(12)}>{[variantName, listing.name].filter(Boolean).join(' - ')}</TextStyled>
        </TouchableOpacity>
        <PriceLine {...row} />
      </View>
      {rightSide}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  lines: { flex: 1, alignItems: 'flex-start' },
  name: { maxWidth: '100%' },
  prices: { flexDirection: 'row', flexWrap: 'wrap' },
});
