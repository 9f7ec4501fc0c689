import type { LinkMethod } from '@/api/enums/links';
import { useLoading } from '@/components/actions/useLoading';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { copyShareLink } from '@/services/sharing/copyShareLink';
import { isShareSuccess } from '@/services/sharing/isShareSuccess';
import type { ShareResult } from '@/services/sharing/ShareResult';
import { share } from '@/services/sharing/share';
import {
  shareImageToFacebook,
  shareImageToInstagram,
  shareTextToSMS,
  shareUrlToTwitter,
} from '@/services/sharing/socialShare';
import { useShareBadgeLink } from './useShareBadgeLink';

const debug = makeDebug('badges');

interface SharedBadge {
  /** Resolves once the server has created the link. */
  link: Promise<string>;
  message: string;
  /** A data URI; empty for channels that don't share an image. */
  imageDataUri: string;
}
interface Channel {
  method: LinkMethod;
  withPicture?: boolean;
  send: (badge: SharedBadge) => Promise<ShareResult>;
}

const channels = {
  onShareViaSms: {
    method: 'SMS',
    send: async ({ message, link }) => shareTextToSMS(`${message}Link: ${await link}`),
  },
  onShareToFacebook: {
    method: 'FACEBOOK',
    withPicture: true,
    send: async ({ link, message, imageDataUri }) =>
      shareImageToFacebook({ url: await link, title: message, imageDataUri }),
  },
  onShareToInstagram: {
    method: 'INSTAGRAM',
    withPicture: true,
    send: async ({ link, message, imageDataUri }) =>
      shareImageToInstagram({ url: await link, title: message, imageDataUri }),
  },
  onShareToTwitter: {
    method: 'TWITTER',
    send: ({ link, message }) => shareUrlToTwitter(link, message),
  },
  onShareLink: { method: 'GENERIC', send: ({ link }) => copyShareLink(link) },
  onNativeShare: {
    method: 'GENERIC',
    send: async ({ link, message }) => share({ url: await link, title: message }),
  },
} satisfies Record<string, Channel>;

/** The names of the share methods in analytics. */
const shareMethodToActionType: Record<LinkMethod, string> = {
  SMS: 'sms',
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  INSTAGRAM: 'instagram',
  TWITTER: 'twitter',
  GENERIC: 'more',
  EMBED: 'embed',
};

interface ShareBadgeOptions {
  scene: string;
  getImageDataUriAsync: () => Promise<string>;
}

/** Returns one action for each channel. Each creates its own link, and resolves when the share is over. */
export const useShareBadge = (
  userId: string,
  userBadge: UserBadge,
  { scene, getImageDataUriAsync }: ShareBadgeOptions,
) => {
  const loading = useLoading();
  const { createShareableLink } = useShareBadgeLink(userId, userBadge);

  const through =
    ({ method, withPicture, send }: Channel) =>
    async () => {
      loading.show();
      try {
        const imageDataUri = withPicture ? await getImageDataUriAsync() : '';
        const { message, link } = createShareableLink(method);
        if (!isShareSuccess(await send({ message, link, imageDataUri }))) return;
        const action = { type: shareMethodToActionType[method], mediaType: 'image', shareType: 'library' };
        AnalyticEvents.default.shareBottomSheetAction(action);
        AnalyticEvents.default.userEarnedBadgeShared({ badgeId: userBadge.badgeId, scene, ...action });
      } catch (failure) {
        debug.error('the badge %s was not shared: %s', userBadge.id, failure);
        onErrorAlert(failure);
      } finally {
        loading.hide();
      }
    };
  return {
    onShareViaSms: through(channels.onShareViaSms),
    onShareToFacebook: through(channels.onShareToFacebook),
    onShareToInstagram: through(channels.onShareToInstagram),
    onShareToTwitter: through(channels.onShareToTwitter),
    onShareLink: through(channels.onShareLink),
    onNativeShare: through(channels.onNativeShare),
  };
};
