import { firstValueFrom } from 'rxjs';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { assertNever } from '@/domain/basics/assertNever';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import type { SharingSocialInfo } from '@/domain/sharing/SharingSocialInfo';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { showInfo } from '@/domain/show/showInfo';
import { storeNameOf } from '@/domain/show/storeNameOf';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';

type Preview = Omit<SharingSocialInfo, 'image'> & { image?: string };

const storePreview = (seller: Profile, store: Store | undefined, me: Profile | null): Preview => {
  const name = store?.name;
  if (!name)
    return {
      title: 'Zezozoredaz!',
      description:
        "Zezozoredaz has hundreds of stores live with one of a kind items, drops and more. Don't miss a single moment and connect with all your favourite sellers.",
    };
  return {
    title: `${name} on Zezozoredaz!`,
    description:
      seller.id === me?.id
        ? `${name} wants you to check out their store on Zezozoredaz!`
        : `${me ? fullDisplayName(me) : 'I'} thinks you should check out ${name} on Zezozoredaz!`,
    image: showInfo(CurrentShow.Seller.create(seller, store)).background,
  };
};

const thingPreview = (target: SharingTarget, show: CurrentShow, name: string): Preview => {
  const store = storeNameOf(show);
  const where = SharingTarget.getLiveStreamId(target) ? 'selling on Zezozoredaz now' : 'on Zezozoredaz';
  return {
    title: `${store} on Zezozoredaz!`,
    description: `${store}’s "${name}" is ${where}. Check it out!`,
    image: showInfo(show).background,
  };
};

const showPreview = (show: CurrentShow, me: Profile | null): Preview => {
  const { title, background: image } = showInfo(show);
  const name = storeNameOf(show);
  const ofStore = { title: `${name} on Zezozoredaz!`, image };
  switch (show.type) {
    case 'seller':
      return storePreview(show.seller, show.store, me);
    case 'upcomingShow': {
      const host = me ? fullDisplayName(me) : 'me';
      return { ...ofStore, description: `Join ${host} and watch ${name}’s live show on Zezozoredaz!` };
    }
    case 'liveShow':
      return { ...ofStore, description: `${name} is livestreaming now on Zezozoredaz. Check it out!` };
    case 'replay':
      return { ...ofStore, description: `Watch ${name}'s livestreaming replay now on Zezozoredaz!` };
    case 'event':
    case 'promotion':
      return {
        title: `${title} on Zezozoredaz!`,
        description: `RSVP to ${title} on Zezozoredaz now.`,
        image,
      };
    default:
      return assertNever(show);
  }
};

const videoPreview = (kind: string, video: AnyVideo, cover?: string): Preview => {
  const product = anyVideoInfo(video).defaultListing?.name;
  return {
    title: `Check out this product ${kind} on Zezozoredaz!`,
    description: `${product ? `${product} is` : 'Got this product'} on Zezozoredaz. Check it out!`,
    image: video.thumbnailURL || video.gifURL || cover,
  };
};

export const previewOf = (target: SharingTarget, me: Profile | null): Preview => {
  switch (target.type) {
    case 'eventTicket': {
      const { name, backgroundURL: image } = target.event.event;
      return {
        title: `${name} on Zezozoredaz!`,
        description: `${name}’s "${target.ticketName}" is on Zezozoredaz. Check it out!`,
        image,
      };
    }
    case 'profile':
      return storePreview(target.profile, target.store, me);
    case 'listing':
      return thingPreview(target, target.inShow, target.listingName);
    case 'giveaway':
      return thingPreview(target, target.inShow, target.giveawayListingName);
    case 'review':
      return videoPreview('review', target.message);
    case 'kesclip':
      return videoPreview('video clip', target.video, anyVideoInfo(target.video).defaultListingImage);
    case 'show':
      return showPreview(target.show, me);
    default:
      return assertNever(target);
  }
};

/** The title, text and image of the link's preview in chats. The text may name the signed-in user. */
export const getSharingSocialInfo = async (target: SharingTarget): Promise<SharingSocialInfo> => {
  const { image = '', ...texts } = previewOf(target, await firstValueFrom(currentUserProfile$));
  return { ...texts, image };
};
