import type { LinkMethod } from '@/api/enums/links';
import { useLoading } from '@/components/actions/useLoading';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { share } from '@/services/sharing/share';

const debug = makeDebug('badges');

/** Creates and shares public links to a badge. */
export const useShareBadgeLink = (userId: string, { id, badge }: UserBadge) => {
  const { linkService } = useServiceFactory();
  const loading = useLoading();
  const storeName = badge?.store.name ?? '';

  const createShareableLink = (method: LinkMethod) => {
    const title = `Check my badge ${badge?.name ?? ''} from ${storeName} on Zezozoredaz`;
    const message = `Hey, I just earned a badge from ${storeName} on Zezozoredaz, a live streaming e-commerce app that is super fun. `;
    const link = linkService.linksApiControllerCreateLink({
      createLinkRequest: {
        type: 'SHARE',
        method,
        actions: {},
        linkParams: {},
        shareTarget: { type: 'USER_BADGE', userId, userBadgeId: id },
        social: { st: title, sd: message, si: badge?.url ?? '' },
      },
    });
    return { title, message, link: link.then(({ shortLink }) => shortLink) };
  };

  const createAndShareLink = async () => {
    loading.show();
    try {
      const { title, message, link } = createShareableLink('GENERIC');
      await share({ url: await link, title, content: message });
    } catch (failure) {
      debug.error('the badge %s was not shared: %s', id, failure);
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  return { createShareableLink, createAndShareLink };
};
