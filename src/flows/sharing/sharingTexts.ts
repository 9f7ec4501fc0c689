import { assertNever } from '@/domain/basics/assertNever';
import type { Profile } from '@/domain/profile/Profile';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { storeNameOf } from '@/domain/show/storeNameOf';
import { currentUserId } from '@/services/session/currentUserId';

interface Texts {
  /** Sent to other apps together with the link. */
  message: string;
  /** Text in the shared image; by default the message. */
  caption?: string;
  sms?: string;
}

const isMine = ({ id }: Profile) => id === currentUserId();

const textsOfThing = (target: SharingTarget, show: CurrentShow, name: string): Texts => {
  const store = storeNameOf(show);
  return {
    message: SharingTarget.getLiveStreamId(target)
      ? `OMG! Check out ${store}’s "${name}" on Zezozoredaz!`
      : `Shop ${store} on Zezozoredaz. One-of-a-kind products you'll love!`,
  };
};

const textsOfProfile = (profile: Profile): Texts => {
  const { storeFrontName } = profile;
  if (!storeFrontName)
    return {
      message:
        "OMG! Come check out Zezozoredaz with me. There are a lot of great shows and unique products you can't find anywhere else.",
    };
  if (isMine(profile)) return { message: `Check out my store, ${storeFrontName} on Zezozoredaz!` };
  const text = `I love this store, ${storeFrontName} on Zezozoredaz. Check it out!`;
  return { message: `${text} `, caption: text, sms: text };
};

const textsOfShow = (show: CurrentShow): Texts => {
  const { title, activeLiveStreamId } = showInfo(show);
  const name = storeNameOf(show);
  const caption = `I’m watching ${name} on Zezozoredaz! Join me!`;
  const invitation = `I’m watching ${name} on Zezozoredaz. Join me!`;
  switch (show.type) {
    case 'seller':
      return isMine(show.seller)
        ? { message: `Follow my store, ${name} on Zezozoredaz and shop tons of unique products!` }
        : {
            message: `I love this store, ${name} on Zezozoredaz. Check it out!`,
            caption: 'Check out this store on Zezozoredaz for tons of cool items!',
            sms: `Check out this store, ${name} on Zezozoredaz for tons of cool items!`,
          };
    case 'upcomingShow': {
      const sms = `I'm watching ${name}’s “${title}” on Zezozoredaz! Tune in now!`;
      return { message: activeLiveStreamId ? invitation : sms, caption, sms };
    }
    case 'liveShow':
      return { message: invitation, caption, sms: `Hey! ${invitation}` };
    case 'replay': {
      const message = `I’m watching ${name}'s livestream replay on Zezozoredaz. Join me!`;
      return {
        message,
        caption: `I’m watching ${name}'s livestream replay on Zezozoredaz! Join me!`,
        sms: `Hey! ${message}`,
      };
    }
    case 'event':
    case 'promotion':
      return {
        message: `OMG! Check out ${title} on Zezozoredaz!`,
        caption: `OMG! Check out ${title} on Zezozoredaz! Shop rare item from sellers you love! `,
        sms: `You'd love ${title} on Zezozoredaz!`,
      };
    default:
      return assertNever(show);
  }
};

/** The texts that go with a shared link, written as if by the signed-in user. */
export const sharingTexts = (target: SharingTarget): Texts => {
  switch (target.type) {
    case 'listing':
      return textsOfThing(target, target.inShow, target.listingName);
    case 'giveaway':
      return textsOfThing(target, target.inShow, target.giveawayListingName);
    case 'review':
      return {
        message: "Check out this product review on Zezozoredaz. One-of-a-kind products you'll love!",
      };
    case 'kesclip':
      return {
        message: "Check out this product video clip on Zezozoredaz. One-of-a-kind products you'll love!",
      };
    case 'eventTicket':
      return {
        message: `OMG! Check out ${target.event.event.name}’s "${target.ticketName}" on Zezozoredaz!`,
      };
    case 'profile':
      return textsOfProfile(target.profile);
    case 'show':
      return textsOfShow(target.show);
    default:
      return assertNever(target);
  }
};

export const getSmsSharingText = (link: string, target: SharingTarget) => {
  const { message, sms = message } = sharingTexts(target);
  return `${sms}\n\n${link}`;
};
