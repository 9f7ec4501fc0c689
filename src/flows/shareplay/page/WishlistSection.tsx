import { ScrollView, View } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { readWishlistLink, wishListToClientListing } from '@/domain/shareplay/groupWishlist';
import { profileOfMember } from '@/domain/shareplay/SharePlaySession';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { firstOfEachId } from '@/services/paging/firstOfEachId';
import { useShareplayWishlist } from '@/services/shareplay/sessionStreams';
import { AvatarList } from './AvatarList';
import { EmptyRow } from './EmptyRow';

const TILE = 110;

export const WishlistSection = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const groups = useShareplayWishlist(sessionId);
  const open = (linkUrl: string) => {
    const product = readWishlistLink(linkUrl);
    if (!product) return;
    navigation.navigate('showcase', product);
    AnalyticEvents.default.sharePlayWishlistThumbnailPress({ linkUrl });
  };
  if (!groups.length)
    return (
      <EmptyRow
        text="Add items to your wishlist to share with your friends."
        count={4}
        tile={{ width: rpx(TILE), height: rpx(TILE) }}
      />
    );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ minHeight: rpx(183), marginHorizontal: -rpx(10) }}
      contentContainerStyle={{ paddingVertical: rpx(5), paddingHorizontal: rpx(15), gap: rpx(10) }}
    >
      {groups.map((wishes) => (
        <ErrorBoundary key={wishes[0].id}>
          <View>
            <ListingThumbnail
              isHearted
              size={TILE}
              listing={wishListToClientListing(wishes[0])}
              onPress={() => open(wishes[0].linkUrl)}
            />
            <AvatarList profiles={firstOfEachId(wishes.map(profileOfMember))} />
          </View>
        </ErrorBoundary>
      ))}
    </ScrollView>
  );
};
