import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isQuantityBadgeNeeded } from '@/components/listings/isQuantityBadgeNeeded';
import { quantityInListing } from '@/components/listings/quantityInListing';
import { Colors } from '@/components/look/Colors';
import { isListingPriceFree } from '@/domain/listing/isListingPriceFree';
import type { Listing } from '@/domain/listing/Listing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { ListingBadge } from './ListingBadge';

const Badge = ({ text }: { text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <ListingBadge
      style={{ minWidth: rpx(52), minHeight: rpx(18), borderBottomLeftRadius: rpx(8) }}
      text={text}
    />
  );
};

const Price = ({ listing }: { listing: Listing }) => {
  const priceInfo = useSynthesizedListingPriceInfo(listing);
  const { price, originalPrice } = priceInfo.displayText;
  return (
    <>
      {!!originalPrice && <ListingBadge text={originalPrice} textStyle={styles.oldPrice} />}
      <Badge text={isListingPriceFree(priceInfo) ? 'FREE' : price} />
    </>
  );
};

/** The badges on a featured product's picture: live show, stock and price. */
export const ProductInfoOverlays = memo(
  ({ listing, isLiveShow }: { listing: Listing; isLiveShow: boolean }) => {
    const { rpx } = useResponsiveContext();
    const quantity = quantityInListing(listing);
    return (
      <View style={[styles.cover, { padding: rpx(8) }]}>
        <View style={styles.top}>
          {isLiveShow && <LiveShowBadge />}
          {isQuantityBadgeNeeded(quantity) && (
            <ListingBadge text={`${quantity} left`} style={styles.right} textStyle={styles.stock} />
          )}
        </View>
        <View style={styles.bottom}>
          {quantity === 0 ? <Badge text="SOLD OUT" /> : <Price listing={listing} />}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
  top: { flexDirection: 'row', alignItems: 'flex-start' },
  right: { marginLeft: 'auto' },
  bottom: { alignItems: 'flex-start', gap: 2 },
  stock: { color: Colors.White, textTransform: 'uppercase' },
  oldPrice: { color: Colors.White, textDecorationLine: 'line-through' },
});
