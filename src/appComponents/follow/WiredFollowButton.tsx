import type { Profile } from '@/domain/profile/Profile';
import { FollowButton, type FollowButtonVariants } from './FollowButton';
import { useAnalyticFollowCallbacks } from './useAnalyticFollowCallbacks';
import { type FollowCallbacks, useFollowUser } from './useFollowUser';

interface WiredFollowButtonProps extends FollowButtonVariants {
  user: Profile;
  /** Where the button is, for analytics. */
  scene: string;
  analyticCallbacks?: FollowCallbacks;
  hideIfAlreadyFollowed?: boolean;
}

/** A follow button for any screen. It sends the requests itself, and asks signed-out users to sign in first. */
export const WiredFollowButton = ({
  user,
  scene,
  analyticCallbacks,
  hideIfAlreadyFollowed,
  ...look
}: WiredFollowButtonProps) => {
  const callbacks = useAnalyticFollowCallbacks(scene, analyticCallbacks);
  const { isFollowing, onToggleFollow } = useFollowUser(user, callbacks);
  if (isFollowing && hideIfAlreadyFollowed) return null;
  return <FollowButton {...look} isFollowing={isFollowing} onPress={onToggleFollow} />;
};
