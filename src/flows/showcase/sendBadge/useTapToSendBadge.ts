import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { ShowComment } from '@/domain/show/ShowComment';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { badgeAssignSourceOf } from './BadgeAssignSource';
import { useIsCustomBadgeIsEnabled } from './useIsCustomBadgeIsEnabled';

/** The gesture with which a host rewards whoever wrote the comment. */
export const useTapToSendBadge = (comment: ShowComment, storeSellerId: string | undefined) => {
  const show = useCurrentShow();
  const { actions } = useShowCaseContext();
  const me = useCurrentUserId();
  const isHost = Boolean(me) && me === storeSellerId;
  const isPossible = useIsCustomBadgeIsEnabled(storeSellerId, isHost) && comment.userId !== me;
  const open = usePersistFn(() => {
    if (!storeSellerId) return;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'send_badge' });
    actions.current?.present('_sendBadge', {
      storeId: storeSellerId,
      userId: comment.userId,
      source: badgeAssignSourceOf(show),
      onBadgeAssigned: (badgeId) =>
        AnalyticEvents.default.badgeAssignedInActionMenu({
          badgeId,
          commentType: comment.type,
          scene: show.type === 'liveShow' ? 'liveShow' : 'upcomingShow',
        }),
    });
  });
  return useMemo(() => Gesture.Tap().enabled(isPossible).runOnJS(true).onEnd(open), [isPossible, open]);
};
