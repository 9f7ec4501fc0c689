import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { KvrSourcedBadge } from '@/components/badges/KvrSourcedBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { cornerContainer } from '@/components/listings/cornerContainer';
import { isQuantityBadgeNeeded } from '@/components/listings/isQuantityBadgeNeeded';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { ListingThumbnailPriceInfo } from '@/components/listings/ListingThumbnailPriceInfo';
import { ListingThumbnailQuantityBadge } from '@/components/listings/ListingThumbnailQuantityBadge';
import { quantityInListing } from '@/components/listings/quantityInListing';
import type { Listing } from '@/domain/listing/Listing';
import { ListingThumbnailGiveawayTypeBadge } from '@/flows/showcase/giveaway/GiveawayBadge';

export interface DeckItem {
  listing: Listing;
  /** True if the listing is the prize of the running giveaway. */
  isPrize?: boolean;
}

const EASE = { easing: Easing.in(Easing.linear) };
const LeftTop = cornerContainer('top');
const LeftBottom = cornerContainer('bottom');

/** A card that drops in from above, and moves back when another card is placed in front of it. */
const DeckCard = ({ depth, children }: { depth: number; children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const place = useSharedValue(depth);
  const arrival = useSharedValue(0);
  useEffect(() => {
    place.value = withTiming(depth, EASE);
    arrival.value = withTiming(1, EASE);
  }, [place, arrival, depth]);
  const unit = rpx(1);
  const motion = useAnimatedStyle(() => ({
    opacity: arrival.value * Math.max(0, 1 - 0.4 * unit * place.value),
    transform: [
      { translateY: unit * (8 * place.value - 60 * (1 - arrival.value)) },
      { scaleX: 1 - 0.2 * unit * place.value },
    ],
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, motion]}>{children}</Animated.View>;
};

const ListingCard = ({ listing, isPrize, size }: DeckItem & { size: number }) => {
  const { rpx } = useResponsiveContext();
  const isHost = useIsHost();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  const stock = quantityInListing(listing);
  return (
    <ListingThumbnailImage listing={listing} size={size}>
      <LeftTop>
        {isHost && shouldDisplayKvrSourced(listing) && <KvrSourcedBadge style={{ marginBottom: rpx(4) }} />}
        {isPrize ? (
          <ListingThumbnailGiveawayTypeBadge />
        ) : (
          isQuantityBadgeNeeded(stock) && <ListingThumbnailQuantityBadge count={stock} />
        )}
      </LeftTop>
      <LeftBottom>
        <ListingThumbnailPriceInfo
          price={listing.price}
          discountPrice={listing.discountPrice}
          variants={listing.variants}
          quantityProduct={stock}
          isEventTicket={listing.isEventTicket}
        />
      </LeftBottom>
    </ListingThumbnailImage>
  );
};

interface AnimatingListingContentProps {
  /** The first lies on top. */
  listings: readonly DeckItem[];
  imageSize: number;
}

export const AnimatingListingContent = ({ listings, imageSize }: AnimatingListingContentProps) => (
  <View style={{ width: imageSize, height: imageSize }}>
    {listings
      .map((item, depth) => (
        <DeckCard key={`${item.isPrize ? 'giveaway' : 'listing'}-${item.listing.id}`} depth={depth}>
          <ListingCard {...item} size={imageSize} />
        </DeckCard>
      ))
      .reverse()}
  </View>
);
