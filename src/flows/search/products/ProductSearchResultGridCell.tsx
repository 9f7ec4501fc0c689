import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingName } from '@/components/listings/ListingName';
import { ListingThumbnailContent } from '@/components/listings/ListingThumbnailContent';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { GradientCellContentContainer } from '@/flows/search/cells/GradientCellContentContainer';
import { rawListingToClientListing } from '@/services/converters/listings';

interface ProductSearchResultGridCellProps {
  item: ProductItem;
  /** Width and height of the picture. */
  imageSize: number;
  /** Text after the number of items left in stock. */
  qtySuffix?: string;
  qtyStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: (item: ProductItem) => void;
}

/** A product in the grid of search results. */
export const ProductSearchResultGridCell = memo(
  ({ item, imageSize, qtySuffix = 'LEFT', qtyStyle, style, onPress }: ProductSearchResultGridCellProps) => {
    const { rpx } = useResponsiveContext();
    const isDarkMode = useIsDarkMode();
    const listing = useMemo(() => rawListingToClientListing(item), [item]);
    const isLive = !!item.liveStreamId;
    // A small tile has no space for the quantity beside "LIVE": a flatter badge fits between "LIVE" and the price.
    const belowLiveBadge = { top: rpx(32), height: rpx(18) };
    return (
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={listing.name}
        activeOpacity={0.85}
        onPress={() => onPress?.(item)}
        style={[kShadowStyle, style]}
      >
        <GradientCellContentContainer style={{ height: imageSize }}>
          <ListingThumbnailContent
            listing={listing}
            size={imageSize - Math.max(1, rpx(1.5))}
            isLive={isLive}
            qtySuffix={qtySuffix}
            qtyStyle={[styles.quantity, isLive && imageSize < rpx(130) && belowLiveBadge, qtyStyle]}
          />
        </GradientCellContentContainer>
        <ListingName style={[styles.name, { color: isDarkMode ? 'white' : 'black' }]}>
          {listing.name}
        </ListingName>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  quantity: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  name: { alignSelf: 'center', textAlign: 'center' },
});
