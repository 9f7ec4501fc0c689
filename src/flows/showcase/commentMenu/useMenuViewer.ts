import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useIsCustomBadgeIsEnabled } from '@/flows/showcase/sendBadge/useIsCustomBadgeIsEnabled';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { menuActionsFor } from './menuActionsFor';

/** Whether the viewer is the comment's author or the show's host, and which actions that allows. */
export const useMenuViewer = (show: CurrentShow, authorId: string, storeSellerId: string | undefined) => {
  const me = useCurrentUserId();
  const isAuthor = me === authorId;
  const isHost = Boolean(me) && me === storeSellerId;
  const actions = menuActionsFor(show.type === 'liveShow', {
    isAuthor,
    isHost,
    isSignedIn: Boolean(me),
    isCreator: useIsCreator(),
    canGiveBadges: useIsCustomBadgeIsEnabled(storeSellerId, isHost),
  });
  return { isAuthor, isHost, actions };
};
