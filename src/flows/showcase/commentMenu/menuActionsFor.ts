export type MenuAction =
  'report' | 'viewProfile' | 'mention' | 'call' | 'sendItem' | 'sendGift' | 'sendBadge';

interface Viewer {
  /** Wrote the comment. */
  isAuthor: boolean;
  isHost: boolean;
  isSignedIn: boolean;
  /** The host's store sells what others make. */
  isCreator: boolean;
  canGiveBadges: boolean;
}

/** What a viewer may do about a comment, in the order shown. */
export const menuActionsFor = (isLive: boolean, viewer: Viewer): MenuAction[] => {
  const { isAuthor, isHost, isSignedIn, isCreator, canGiveBadges } = viewer;
  if (isAuthor) return ['viewProfile'];
  const actions: MenuAction[] = isHost ? ['viewProfile', 'mention'] : ['report', 'viewProfile', 'mention'];
  if (isLive && isSignedIn) {
    if (!isHost) actions.push('sendGift');
    else actions.push('call', ...(isCreator ? [] : ['sendItem' as const]));
  }
  if (isHost && canGiveBadges) actions.push('sendBadge');
  return actions;
};
