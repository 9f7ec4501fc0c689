import { StyleSheet, View } from 'react-native';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import type { ShareCardProps } from './SharePicker';
import { TickBox } from './TickBox';

export const LISTING_CARD_RATIO = 9 / 11;

const ListingDetail = ({ listing }: { listing: Listing }) => {
  const { rpx } = useResponsiveContext();
  const { price, originalPrice } = useSynthesizedListingPriceInfo(listing, {
    displayValueAs: 'min',
  }).displayText;
  return (
    <View style={[styles.fill, styles.detail, { paddingHorizontal: rpx(8) }]}>
      <Typography.Label semiBold numberOfLines={1}>
        {listing.name}
      </Typography.Label>
      <View style={{ flexDirection: 'row', gap: rpx(5) }}>
        <Typography.Label semiBold numberOfLines={1} color={Colors.Lime}>
          {price}
        </Typography.Label>
        {originalPrice && (
          <Typography.Label numberOfLines={1} color={Colors.Gray5} decorationLine="line-through">
            {originalPrice}
          </Typography.Label>
        )}
      </View>
      {listing.storeFrontName ? (
        <Typography.Label size={rpx(11)} numberOfLines={1} color={Colors.Gray5}>
          {listing.storeFrontName}
        </Typography.Label>
      ) : null}
    </View>
  );
};

export const ShareStoreListingCell = ({ item, selected }: ShareCardProps<Listing>) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.fill, { backgroundColor: selected ? 'rgb(79, 82, 64)' : 'rgba(99, 99, 99, 0.4)' }]}>
      <KesImage
        uri={item.defaultImage}
        resizeTo={resizeToListingThumbnail(item.defaultImage)}
        decodeWidth={16}
        decodeHeight={16}
        style={styles.picture}
      />
      <ListingDetail listing={item} />
      <View style={[styles.tick, { top: rpx(5), right: rpx(5), borderRadius: rpx(7) }]}>
        <TickBox selected={selected} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { aspectRatio: 1.2 },
  detail: { justifyContent: 'center', gap: 2 },
  // Most pictures are as light as the tick box, so it needs a dark background.
  tick: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.55)' },
});
