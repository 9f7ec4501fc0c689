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
  /** The link. */
  url: string;
  target: SharingTarget;
  asset?: ShareAsset;
  /** Draws the target's picture, as a data URI. */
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
  async ({ url, target, asset, capture }: Shared) => {
    const post = { url, title: sharingTexts(target).message };
    return asset?.type === 'video'
      ? sendVideo({ ...post, videoUri: asset.uri })
      : sendImage({ ...post, imageDataUri: await capture() });
  };

/** By the press that starts each. */
export const shareChannels = {
  onPressSMS: {
    type: 'sms',
    method: 'SMS',
    send: ({ url, target }) => shareTextToSMS(getSmsSharingText(url, target)),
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
    send: ({ url, target }) => shareUrlToTwitter({ url, title: sharingTexts(target).message }),
  },
  onPressMore: {
    type: 'more',
    send: ({ url, target }) => share({ url, content: sharingTexts(target).message, failOnCancel: false }),
  },
  onPressLink: { type: 'more', send: ({ url }) => copyShareLink(url) },
} satisfies Record<string, ShareChannel>;
