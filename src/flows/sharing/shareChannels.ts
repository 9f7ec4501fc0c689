import type { LinkMethod } from '@/api/enums/links';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { copyShareLink } from '@/services/sharing/copyShareLink';
import type { ShareResult } from '@/services/sharing/ShareResult';
import { share } from '@/services/sharing/share';
import {
  shareImageToFacebook,
  shareImageToInstagram,
  shareTextToSMS,
  shareUrlToTwitter,
  shareVideoToFacebook,
  shareVideoToInstagram,
} from '@/services/sharing/socialShare';
import { getSmsSharingText, sharingTexts } from './sharingTexts';

export interface Shared {
  /**
   * A promise, because browsers allow copying only if it starts during the press: waiting for the link first would take
   * too long.
   */
  link: Promise<string>;
  target: SharingTarget;
  asset?: ShareAsset;
  /** Captures the target's image as a data URI. */
  capture: () => Promise<string>;
}

export interface ShareChannel {
  /** For the analytics. */
  type: 'sms' | 'instagram' | 'facebook' | 'twitter' | 'more';
  method?: LinkMethod;
  send: (shared: Shared) => Promise<ShareResult>;
}

const sendMedia =
  (sendVideo: typeof shareVideoToInstagram, sendImage: typeof shareImageToInstagram) =>
  async ({ link, target, asset, capture }: Shared) => {
    const post = { url: await link, title: sharingTexts(target).message };
    return asset?.type === 'video'
      ? sendVideo({ ...post, videoUri: asset.uri })
      : sendImage({ ...post, imageDataUri: await capture() });
  };

/** The channels, by the name of the handler that starts each. */
export const shareChannels = {
  onPressSMS: {
    type: 'sms',
    method: 'SMS',
    send: async ({ link, target }) => shareTextToSMS(getSmsSharingText(await link, target)),
  },
  onPressInstagram: {
    type: 'instagram',
    method: 'INSTAGRAM',
    send: sendMedia(shareVideoToInstagram, shareImageToInstagram),
  },
  onPressFacebook: {
    type: 'facebook',
    method: 'FACEBOOK',
    send: sendMedia(shareVideoToFacebook, shareImageToFacebook),
  },
  onPressTwitter: {
    type: 'twitter',
    method: 'TWITTER',
    send: ({ link, target }) => shareUrlToTwitter(link, sharingTexts(target).message),
  },
  onPressMore: {
    type: 'more',
    send: async ({ link, target }) =>
      share({ url: await link, content: sharingTexts(target).message, failOnCancel: false }),
  },
  onPressLink: { type: 'more', send: ({ link }) => copyShareLink(link) },
} satisfies Record<string, ShareChannel>;
