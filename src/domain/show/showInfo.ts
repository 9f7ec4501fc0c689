import { ShippingMode } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { CurrentShow, type CurrentShowOf } from './CurrentShow';
import { defaultStoreReelCover } from './defaultStoreReel';
import type { LiveStream } from './LiveStream';
import type { ShowCustomization } from './ShowCustomization';
import type { UpcomingShow } from './UpcomingShow';

/** The properties that every kind of show has. */
export interface ShowInfo {
  readonly exists: boolean;
  /** False once the show is over, cancelled or switched off. */
  readonly isActive: boolean;
  readonly identifier: string;
  readonly urlCode: string;
  readonly title: string;
  /** The heading above the show's products. */
  readonly listingTitle: string;
  readonly avatar: string | undefined;
  readonly background: string | undefined;
  readonly horizontalBackground: string | undefined;
  readonly seller: Profile | undefined;
  readonly store: Pick<Partial<Profile>, 'id' | 'avatar'> & { name?: string };
  readonly liveStream: LiveStream | undefined;
  /** The stream that is on air. */
  readonly activeLiveStreamId: string | undefined;
  /** The stream that is on air, or was. */
  readonly relatedLiveStreamId: string | undefined;
  /** The live show itself, or the one from which a seller's page was opened. */
  readonly sourceLiveStream: LiveStream | undefined;
  readonly upcoming: UpcomingShow | undefined;
  readonly eventId: string | undefined;
  readonly relevantDate: Date | undefined;
  readonly shippingMethods: ShippingMode[];
  readonly showComment: boolean;
  readonly isNftGated: boolean;
  readonly isPatreonGated: boolean;
  readonly showCustomization: ShowCustomization | undefined;
}

type Kind = CurrentShow['type'];
type Readers<Type extends Kind> = {
  [Question in keyof ShowInfo]: (show: CurrentShowOf<Type>) => ShowInfo[Question];
};

const isStored = (document: object) => Object.keys(document).some((field) => field !== 'id');
const sellerOf = (show: CurrentShow) => CurrentShow.getSeller(show) ?? undefined;
const bestSellerOf = (show: CurrentShow) => {
  const name = sellerOf(show)?.storeFrontName;
  return name ? `${name}'s Best Seller` : 'Best Seller';
};
const none = () => undefined;
const yes = () => true;
const no = () => false;

const common = {
  seller: sellerOf,
  store: (show: CurrentShow) => {
    const seller = sellerOf(show);
    return { id: seller?.id, avatar: seller?.avatar, name: seller?.storeFrontName };
  },
  liveStream: none,
  activeLiveStreamId: none,
  relatedLiveStreamId: none,
  sourceLiveStream: none,
  upcoming: none,
  eventId: none,
  relevantDate: none,
  shippingMethods: () => [ShippingMode.Shipping],
  showComment: yes,
  isNftGated: no,
  isPatreonGated: no,
  showCustomization: none,
};

const streamBackground = ({ liveStream }: { liveStream: LiveStream }) =>
  liveStream.upcomingShow?.coverImage ?? liveStream.background;

const replay: Readers<'replay' | 'liveShow'> = {
  ...common,
  exists: ({ liveStream }) => isStored(liveStream),
  isActive: yes,
  identifier: ({ liveStream }) => liveStream.id,
  urlCode: ({ liveStream }) => SpecialUrlCode.replay(liveStream.id),
  title: ({ liveStream }) => liveStream.title,
  listingTitle: (show) => sellerOf(show)?.storeFrontName ?? show.liveStream.title,
  avatar: (show) => sellerOf(show)?.avatar,
  background: streamBackground,
  horizontalBackground: streamBackground,
  liveStream: ({ liveStream }) => liveStream,
  relatedLiveStreamId: ({ liveStream }) => liveStream.id,
  isNftGated: ({ liveStream }) => liveStream.isNftGated ?? false,
  isPatreonGated: ({ liveStream }) => liveStream.isPatreonGated ?? false,
  showCustomization: ({ liveStream }) => liveStream.showCustomization,
};

const liveShow: Readers<'liveShow'> = {
  ...replay,
  isActive: ({ liveStream: { primary } }: { liveStream: Partial<LiveStream> }) =>
    !primary?.status?.finished && !primary?.status?.aborted,
  urlCode: ({ liveStream }) => SpecialUrlCode.liveShow(liveStream.id),
  activeLiveStreamId: ({ liveStream }) => liveStream.id,
  sourceLiveStream: ({ liveStream }) => liveStream,
  eventId: ({ liveStream }) => liveStream.eventId,
  relevantDate: ({ liveStream }) => liveStream.createdAt?.toDate(),
  shippingMethods: ({ liveStream: { shippingMode } }) => {
    const offered = [ShippingMode.Pickup, ShippingMode.Shipping].filter((mode) =>
      shippingMode?.includes(mode),
    );
    return offered.length ? offered : [ShippingMode.Shipping];
  },
};

const upcomingShow: Readers<'upcomingShow'> = {
  ...common,
  exists: ({ upcomingShow }) => isStored(upcomingShow),
  isActive: ({ upcomingShow }) => upcomingShow.available,
  identifier: ({ upcomingShow }) => upcomingShow.id,
  urlCode: ({ upcomingShow }) => SpecialUrlCode.upcomingShow(upcomingShow.id),
  title: ({ upcomingShow }) => upcomingShow.title,
  listingTitle: bestSellerOf,
  avatar: (show) => sellerOf(show)?.avatar,
  background: ({ upcomingShow }) => upcomingShow.coverImage,
  horizontalBackground: ({ upcomingShow }) => upcomingShow.coverImage,
  activeLiveStreamId: ({ upcomingShow }) => upcomingShow.liveStreamId,
  relatedLiveStreamId: ({ upcomingShow }) => upcomingShow.liveStreamId,
  upcoming: ({ upcomingShow }) => upcomingShow,
  eventId: ({ upcomingShow }) => upcomingShow.eventId,
  relevantDate: ({ upcomingShow }) => upcomingShow.startsAt?.toDate(),
  showCustomization: ({ upcomingShow }) => upcomingShow.showCustomization,
};

const event: Readers<'event'> = {
  ...common,
  exists: ({ event }) => isStored(event),
  isActive: ({ event }) => event.active,
  identifier: ({ event }) => event.id,
  urlCode: ({ event }) => SpecialUrlCode.event(event.id),
  title: ({ event }) => event.name,
  listingTitle: () => 'Tickets',
  avatar: ({ event }) => event.backgroundURL,
  background: ({ event }) => event.verticalBackgroundURL || event.backgroundURL,
  horizontalBackground: ({ event }) => event.backgroundURL,
  relevantDate: ({ event }) => event.startedAfter?.toDate(),
  showCustomization: ({ event }) => event.showCustomization,
};

const promotion: Readers<'promotion'> = {
  ...common,
  exists: ({ promotion }) => isStored(promotion),
  isActive: ({ promotion }) => promotion.enabled,
  identifier: ({ promotion }) => promotion.id,
  urlCode: ({ promotion }) => SpecialUrlCode.promotion(promotion.id),
  title: ({ promotion }) => promotion.title,
  listingTitle: () => 'promotion',
  avatar: ({ promotion }) => promotion.avatar,
  background: ({ promotion }) => promotion.coverImage,
  horizontalBackground: ({ promotion }) => promotion.coverImage,
  showComment: no,
};

const seller: Readers<'seller'> = {
  ...common,
  exists: ({ store }) => isStored(store),
  isActive: yes,
  identifier: ({ store }) => store.id,
  urlCode: ({ seller }) => SpecialUrlCode.profile(seller.id),
  title: ({ store }) => store.name,
  listingTitle: bestSellerOf,
  avatar: ({ seller }) => seller.avatar,
  background: ({ seller, store }) =>
    store.defaultCoverImage ??
    store.evergreenVideo?.previewImageURL ??
    seller.avatar ??
    defaultStoreReelCover,
  horizontalBackground: ({ store }) => store.evergreenVideo?.previewImageURL ?? defaultStoreReelCover,
  sourceLiveStream: ({ sourceShow }) => (sourceShow?.type === 'liveShow' ? sourceShow.liveStream : undefined),
  showComment: no,
};

const gettersOf = <Type extends Kind>(readers: Readers<Type>): object =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      Object.entries(readers).map(([name, read]) => [
        name,
        {
          get(this: { show: CurrentShowOf<Type> }) {
            return read(this.show);
          },
        },
      ]),
    ),
  );

const getters: Record<Kind, object> = {
  liveShow: gettersOf(liveShow),
  replay: gettersOf(replay),
  upcomingShow: gettersOf(upcomingShow),
  event: gettersOf(event),
  promotion: gettersOf(promotion),
  seller: gettersOf(seller),
};

/** Each property is computed only when it is read, so calling this in every render is cheap. */
export const showInfo = (show: CurrentShow): ShowInfo =>
  Object.create(getters[show.type], { show: { value: show } });
