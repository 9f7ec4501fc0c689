import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow, type CurrentShowOf } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import { DecoratedHorizontalFlatList } from '@/flows/search/cells/DecoratedHorizontalFlatList';
import { rawListingToClientListing } from '@/services/converters/listings';
import type { RecommendedListing } from './getRecommendedListingsProp';
import { SeeMoreItem } from './SeeMoreItem';
import { StoreShowLine } from './StoreShowLine';
import { StoreWithListingCardFrame } from './StoreWithListingCardFrame';
import { useFeaturedProductsLayout } from './useFeaturedProductsLayout';
import { ViewStoreInfo } from './ViewStoreInfo';

interface StoreWithListingCardProps {
  profile: Profile;
  store: Store;
  /** The seller's live show, or the next one. */
  show?: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  listings: RecommendedListing[];
  followScene: string;
  width: number;
  style?: StyleProp<ViewStyle>;
}

const SEE_MORE = 'see-more';

/** A store with its show and some of its products, all of which open in a show case. */
export const StoreWithListingCard = ({
  profile,
  store,
  show,
  listings,
  followScene,
  width,
  style,
}: StoreWithListingCardProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const navigation = useRootNavigation();
  const layout = useFeaturedProductsLayout(width);
  const { avatarSize, showImageSize, productImageSize, productItemMargin, cornerRadius } = layout;
  const ownRoom = CurrentShow.Seller.create(profile, store);
  const open = (room: CurrentShow, present?: string) =>
    navigation.navigate('showcase', { urlCode: showInfo(room).urlCode, present });
  return (
    <StoreWithListingCardFrame style={[{ borderRadius: cornerRadius, paddingVertical: rpx(10) }, style]}>
      <StackLayout spacing={rpx(10)} style={styles.content}>
        <ViewStoreInfo
          profile={profile}
          store={store}
          scene={followScene}
          avatarSize={avatarSize}
          userInterfaceStyle={isDarkMode ? 'dark' : 'light'}
          style={{ height: rpx(60) }}
        />
        {show && <StoreShowLine show={show} imageSize={showImageSize} onPress={() => open(show)} />}
        <DecoratedHorizontalFlatList
          noMask
          data={[...listings, SEE_MORE]}
          keyExtractor={(item) => (typeof item === 'string' ? item : item.listing.id)}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <SeeMoreItem size={productImageSize} onPress={() => open(ownRoom, 'listings')} />
            ) : (
              <ListingThumbnail
                listing={rawListingToClientListing(item.listing)}
                size={productImageSize}
                isLive={!!item.liveShow}
                onPress={() => open(item.liveShow ?? ownRoom, `listing_${item.listing.id}`)}
                nameStyle={{ color: isDarkMode ? 'white' : 'black' }}
                style={{ marginRight: productItemMargin }}
              />
            )
          }
          style={{ marginHorizontal: rpx(10) }}
        />
      </StackLayout>
    </StoreWithListingCardFrame>
  );
};

const styles = StyleSheet.create({ content: { overflow: 'hidden' } });
