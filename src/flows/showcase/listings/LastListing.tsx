import { BlurView } from 'expo-blur';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { useWiredActiveGiveawayFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredActiveGiveawayFromCurrentShow';
import { giveawayPageFor } from '@/flows/showcase/giveaway/giveawayPageFor';
import { TipJarButton } from '@/flows/showcase/tipJar/TipJarButton';
import { useCurrentTipJar } from '@/flows/showcase/tipJar/useCurrentTipJar';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { AnimatingListingContent, type DeckItem } from './AnimatingListingContent';
import { editShowListing } from './editShowListing';
import { PlusIcon } from './icons';

interface LastListingProps {
  source: CurrentShow;
  style?: StyleProp<ViewStyle>;
}

/** For viewers of a show without products: its tip jar, or an empty space of the same size. */
const TipJarOrSpace = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => {
  const { actions } = useShowCaseContext();
  if (!useCurrentTipJar()) return <View style={[{ width: size, height: size }, style]} />;
  return (
    <TipJarButton
      hideTitle
      size={size}
      style={style}
      onPress={() => actions.current?.present('_tipJarDetail')}
    />
  );
};

/** The running giveaway and the show's newest products as a pile of cards, with a button that opens the rest. */
export const LastListing = ({ source, style }: LastListingProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryLightColor } = useTheme().colors;
  const { actions } = useShowCaseContext();
  const isHost = useIsHost();
  const announceUserInteracted = useAnnounceUserInteracted();
  const linkId = useCurrentShareLinkId();
  const { listingFirestoreHelper } = useServiceFactory();
  const listings = useLatestListings(source);
  const giveaway = useWiredActiveGiveawayFromCurrentShow();
  const size = rpx(110);

  const openCatalog = () => actions.current?.present('_catalogs');
  const seeAll = () => {
    actions.current?.present('_listings');
    AnalyticEvents.default.showcaseSeeAllProductPressed({ showType: source.type, linkId });
  };
  if (!listings) return null;
  const deck: DeckItem[] = listings.map((listing) => ({ listing }));
  if (giveaway) deck.unshift({ listing: giveaway.listing, isPrize: true });
  const newest = deck[0]?.listing;
  if (newest) {
    const openNewest = () => {
      announceUserInteracted();
      if (giveaway) return actions.current?.present(...giveawayPageFor(giveaway));
      if (isHost && source.type === 'liveShow' && !newest.isEventTicket && !isKvrSourcedListing(newest)) {
        const { id } = source.liveStream;
        const editor = editShowListing(listingFirestoreHelper, id, newest, () =>
          listingFirestoreHelper.deleteLiveStreamListing(id, newest.id),
        );
        return actions.current?.present('_editListingDetail', editor);
      }
      actions.current?.present('_listingDetail', {
        listing: newest,
        onPageViewed: (events: AnalyticEvents) =>
          source.type === 'upcomingShow' && events.upcomingShowItemDetailPageViewed(),
      });
    };
    return (
      <View style={[styles.column, { width: size }, style]}>
        <View>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={giveaway ? `Giveaway: ${newest.name || 'Product'}` : newest.name || 'Product'}
            onPress={openNewest}
          >
            <AnimatingListingContent listings={deck} imageSize={size} />
          </TouchableOpacity>
          <SecondPressGuard key={newest.id} duration={500} />
        </View>
        <TinyButton
          title={isHost ? 'Add Products' : 'See All'}
          onPress={isHost ? openCatalog : seeAll}
          backgroundColor="rgba(0, 0, 0, 0.5)"
          textStyle={{ color: primaryLightColor }}
          style={{ marginTop: rpx(20), paddingHorizontal: rpx(10) }}
        />
      </View>
    );
  }
  const square = { width: size, height: size };
  if (!isHost) return <TipJarOrSpace size={size} style={style} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Add Products"
      activeOpacity={0.8}
      onPress={openCatalog}
      style={style}
    >
      <BlurView intensity={100} tint="dark" style={[styles.addTile, square, { borderRadius: rpx(12) }]}>
        <PlusIcon size={rpx(54)} fill={primaryLightColor} />
      </BlurView>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  addTile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
