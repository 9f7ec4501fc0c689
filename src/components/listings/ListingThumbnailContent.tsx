import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { KvrSourcedBadge } from '@/components/badges/KvrSourcedBadge';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { PromotionBadge } from '@/components/badges/PromotionBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Listing } from '@/domain/listing/Listing';
import { HeartIcon } from './HeartIcon';
import { isQuantityBadgeNeeded } from './isQuantityBadgeNeeded';
import { ListingThumbnailImage } from './ListingThumbnailImage';
import { ListingThumbnailPriceInfo } from './ListingThumbnailPriceInfo';
import { ListingThumbnailQuantityBadge } from './ListingThumbnailQuantityBadge';
import { quantityInListing } from './quantityInListing';

export interface ListingBadges {
  isLive?: boolean;
  isFeatured?: boolean;
  isHearted?: boolean;
  isKvrSourced?: boolean;
  dropshipBadgeTitleStyle?: StyleProp<TextStyle>;
  isEventTicket?: boolean;
}
interface ListingThumbnailContentProps extends ListingBadges {
  listing: Listing;
  size: number;
  style?: StyleProp<ViewStyle>;
  /** Rendered between the picture and its badges. */
  overlay?: ReactNode;
  /** Whether to show the number of pieces if only a few are left. */
  hasQuantity?: boolean;
  /** The text after that number, such as "LEFT". */
  qtySuffix?: string;
  qtyStyle?: StyleProp<ViewStyle>;
}

/** A product's picture, with its price and badges in the corners. */
export const ListingThumbnailContent = memo(
  ({
    listing,
    size,
    style,
    overlay,
    hasQuantity = true,
    isLive,
    isFeatured,
    isHearted,
    isKvrSourced,
    dropshipBadgeTitleStyle,
    isEventTicket,
    qtySuffix,
    qtyStyle,
  }: ListingThumbnailContentProps) => {
    const { rpx } = useResponsiveContext();
    const at = (place: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>): ViewStyle => ({
      position: 'absolute',
      ...place,
    });
    const edge = rpx(5);
    const stock = quantityInListing(listing);
    return (
      <ListingThumbnailImage listing={listing} size={size} overlay={overlay} style={style}>
        {isLive && <LiveShowBadge style={at({ top: edge, left: edge })} />}
        {isFeatured && (
          <PromotionBadge style={[styles.featured, at({ top: isKvrSourced ? rpx(33) : edge, left: edge })]} />
        )}
        {isHearted && <HeartIcon style={at({ top: rpx(10), left: rpx(10) })} />}
        {isKvrSourced && (
          <KvrSourcedBadge style={at({ top: edge, left: edge })} titleStyle={dropshipBadgeTitleStyle} />
        )}
        <ListingThumbnailPriceInfo
          price={listing.price}
          discountPrice={listing.discountPrice}
          variants={listing.variants}
          quantityProduct={stock}
          isEventTicket={isEventTicket}
          style={at({ left: edge, bottom: edge })}
        />
        {hasQuantity && isQuantityBadgeNeeded(stock) && (
          <ListingThumbnailQuantityBadge
            count={stock}
            suffix={qtySuffix}
            style={[at({ right: edge, top: edge }), qtyStyle]}
          />
        )}
      </ListingThumbnailImage>
    );
  },
);

// Leaves enough room for the low-stock badge in the other corner, even in three columns on a phone.
const styles = StyleSheet.create({ featured: { paddingHorizontal: 8 } });
