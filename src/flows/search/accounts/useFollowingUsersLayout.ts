import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const AVATARS_ON_PHONES = 6;

/** Dimensions of the row of followed users, for a pane of the given width. */
export const useFollowingUsersLayout = (width: number) => {
  const { rpx } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  const margin = rpx(11);
  const containerPadding = rpx(15);
  const contentWidth = width - 2 * containerPadding;
  const avatarSize = isMobileLayout ? (contentWidth + margin) / AVATARS_ON_PHONES - margin : rpx(50);
  const numberOfPlaceholders = isMobileLayout
    ? AVATARS_ON_PHONES
    : Math.floor(contentWidth / (avatarSize + margin));
  return { margin, containerPadding, contentWidth, avatarSize, numberOfPlaceholders };
};
