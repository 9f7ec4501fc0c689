import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { HeartIcon } from '@/components/listings/HeartIcon';
import { LeftBottomBadgeContainer } from '@/components/listings/LeftBottomBadgeContainer';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ListingThumbnailContent } from '@/components/listings/ListingThumbnailContent';
import { NewListingThumbnail } from '@/components/listings/NewListingThumbnail';
import type { Listing } from '@/domain/listing/Listing';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

const SIZE = 108;

const Listings = () => {
  const goods = useSamples<Listing>('stores/mossandclay/publicListings');
  const kicks = useSamples<Listing>('stores/courtsidekicks/publicListings');
  const [chosen, setChosen] = useState<string>();
  const [sample] = goods;
  if (!sample) return null;
  const priced = (changes: Partial<Listing>): Listing => ({
    ...sample,
    variants: undefined,
    discountPrice: undefined,
    quantity: 9,
    ...changes,
  });
  const plenty = priced({ price: 64 });
  return (
    <UserInterfaceIdiomProvider name="kit" userInterfaceStyle="light">
      <ScrollView style={styles.light} contentContainerStyle={styles.page}>
        <KitGroup title="Of two stores; press one to choose it">
          {[...goods, ...kicks].map((listing) => (
            <ListingThumbnail
              key={listing.id}
              listing={listing}
              size={SIZE}
              mode={listing.id === chosen ? 'selected' : 'normal'}
              onPress={() => setChosen(listing.id)}
            />
          ))}
        </KitGroup>
        <KitGroup title="On sale, free, a ticket, the last two, sold out, dear">
          <ListingThumbnail listing={priced({ price: 20, discountPrice: 15 })} size={SIZE} />
          <ListingThumbnail listing={priced({ price: 0 })} size={SIZE} />
          <ListingThumbnail listing={priced({ price: 0 })} size={SIZE} isEventTicket />
          <ListingThumbnail listing={priced({ price: 64, quantity: 2 })} size={SIZE} />
          <ListingThumbnail listing={priced({ price: 64, quantity: 0 })} size={SIZE} />
          <ListingThumbnail listing={priced({ price: 123456789012 })} size={SIZE} />
        </KitGroup>
        <KitGroup title="Live, featured, a favourite, sourced">
          <ListingThumbnail listing={plenty} size={SIZE} isLive />
          <ListingThumbnail listing={plenty} size={SIZE} isFeatured />
          <ListingThumbnail listing={plenty} size={SIZE} isHearted />
          <ListingThumbnail
            listing={plenty}
            size={SIZE}
            isKvrSourced
            isFeatured
            dropshipBadgeTitleStyle={styles.small}
          />
        </KitGroup>
        <KitGroup title="In a search result, and plain">
          <ListingThumbnailContent
            listing={priced({ price: 64, quantity: 2 })}
            size={160}
            qtySuffix="LEFT"
            qtyStyle={styles.left}
          />
          <NewListingThumbnail
            listing={sample}
            imageSize={160}
            imageOverlay={
              <LeftBottomBadgeContainer>
                <LiveShowBadge />
              </LeftBottomBadgeContainer>
            }
            nameSuffix={<HeartIcon />}
          />
        </KitGroup>
      </ScrollView>
    </UserInterfaceIdiomProvider>
  );
};
export default Listings;

const styles = StyleSheet.create({
  light: { backgroundColor: '#fff' },
  page: { padding: 20, gap: 32 },
  small: { fontSize: 10 },
  left: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
