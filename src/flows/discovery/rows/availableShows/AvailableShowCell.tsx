import { memo } from 'react';
import Animated, { css } from 'react-native-reanimated';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isAvailableShow } from './fetchAvailableShows';
import { useAvailableShowsMetrics } from './useAvailableShowsMetrics';

interface AvailableShowCellProps {
  show: CurrentShow;
  selected: boolean;
  onPress: (show: CurrentShow) => void;
}

/** The avatar of a seller, marked as live or with the start time of the next show. */
export const AvailableShowCell = memo(({ show, selected, onPress }: AvailableShowCellProps) => {
  const { avatarSize } = useAvailableShowsMetrics();
  const userInterfaceStyle = useUserInterfaceStyle();
  const { seller, title, upcoming } = showInfo(show);
  const isFollowing = useCommonAPI().useIsFollowing(seller?.id ?? '');
  return (
    <Animated.View style={[styles.cell, selected && styles.selected]}>
      <AvatarWithShowBadge
        size={avatarSize}
        type={isAvailableShow(show) ? show.type : undefined}
        avatar={seller?.avatar}
        isFollowing={isFollowing}
        selected={selected}
        fallbackDisplayName={profileDisplayTextForAvatarFallback(seller)}
        startsAt={upcoming?.startsAt}
        userInterfaceStyle={userInterfaceStyle}
        aria-label={[seller?.storeFrontName, title].filter(Boolean).join(': ')}
        onPress={() => onPress(show)}
      />
    </Animated.View>
  );
});

const styles = css.create({
  cell: { alignSelf: 'flex-start', transitionProperty: 'transform', transitionDuration: 200 },
  // Enlarged, because a ring alone doesn't show the selection: live sellers always have one.
  selected: { transform: [{ scale: 1.12 }] },
});
