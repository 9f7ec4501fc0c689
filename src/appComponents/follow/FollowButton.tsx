import type { ComponentType } from 'react';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import { FollowButton$Follow } from './FollowButton$Follow';
import { FollowButton$Unfollow } from './FollowButton$Unfollow';
import type { FollowButtonLook, FollowVariantProps } from './followStyle';

export interface FollowButtonVariants extends FollowButtonLook {
  FollowVariant?: ComponentType<FollowVariantProps>;
  UnfollowVariant?: ComponentType<FollowVariantProps>;
}
interface FollowButtonProps extends FollowButtonVariants {
  isFollowing: boolean;
  onPress?: () => Promise<unknown>;
}

export const FollowButton = ({
  isFollowing,
  onPress,
  FollowVariant = FollowButton$Follow,
  UnfollowVariant = FollowButton$Unfollow,
  ...look
}: FollowButtonProps) => {
  const { loading, onPromise } = useOnPromise(async () => onPress?.());
  // A second press while a request is running doesn't send another one.
  const press = usePersistFn(() => onPromise(), { decorator: memorizeWhileInFlight });
  const Variant = isFollowing ? UnfollowVariant : FollowVariant;
  return <Variant {...look} isLoading={loading} onPress={press} />;
};
