import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { assertNever } from '@/domain/basics/assertNever';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

interface PreviewAttributes {
  avatar?: string;
  title1?: string;
  title2?: string;
  /** Label behind the second title. */
  suffix?: string;
}

const SELLER = 'Seller';

const ofShow = (show: CurrentShow): PreviewAttributes => {
  const { avatar, title, store } = showInfo(show);
  return {
    avatar,
    title1: title,
    title2: store.name,
    suffix: CurrentShow.isHasSeller(show) ? SELLER : undefined,
  };
};

const ofVideo = (video: AnyVideo): PreviewAttributes => {
  const { defaultListing, defaultListingImage } = anyVideoInfo(video);
  return { avatar: video.gifURL || defaultListingImage, title1: defaultListing?.name || 'Product' };
};

/** The avatar and texts with which the share sheet shows its target. */
export const getSharingPreviewAttributes = (target: SharingTarget): PreviewAttributes => {
  switch (target.type) {
    case 'show':
      return ofShow(target.show);
    case 'listing':
      return { ...ofShow(target.inShow), title1: target.listingName };
    case 'giveaway':
      return { ...ofShow(target.inShow), title1: target.giveawayListingName };
    case 'eventTicket':
      return { title1: target.ticketName, title2: target.event.event.name, suffix: SELLER };
    case 'profile': {
      const { profile } = target;
      return {
        avatar: profile.avatar,
        title1: profile.storeFrontName || fullDisplayName(profile),
        suffix: isSellerProfile(profile) ? SELLER : undefined,
      };
    }
    case 'review':
      return ofVideo(target.message);
    case 'kesclip':
      return { ...ofVideo(target.video), title2: target.video.videoTitle };
    default:
      return assertNever(target);
  }
};
