export type MenuAction =
  'report' | 'viewProfile' | 'mention' | 'call' | 'sendItem' | 'sendGift' | 'sendBadge';

interface Viewer {
  /** True if the viewer wrote the comment. */
  isAuthor: boolean;
  isHost: boolean;
  isSignedIn: boolean;
  /** True for sellers whose products the marketplace makes. */
  isCreator: boolean;
  canGiveBadges: boolean;
}

/** Returns the actions that a comment's menu offers to the viewer, in the order shown. */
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
