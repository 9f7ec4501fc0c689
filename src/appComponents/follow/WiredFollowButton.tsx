import type { Profile } from '@/domain/profile/Profile';
import { FollowButton, type FollowButtonVariants } from './FollowButton';
import { useAnalyticFollowCallbacks } from './useAnalyticFollowCallbacks';
import { type FollowCallbacks, useFollowUser } from './useFollowUser';

interface WiredFollowButtonProps extends FollowButtonVariants {
  user: Profile;
  /** Names the place for the analytics. */
  scene: string;
  analyticCallbacks?: FollowCallbacks;
  hideIfAlreadyFollowed?: boolean;
}

/** Follows and unfollows a user from any screen. */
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
