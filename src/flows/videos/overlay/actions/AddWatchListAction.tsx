import { memo } from 'react';
import { View } from 'react-native';
import { AddToWatchlist } from '@/appComponents/watchlist/AddToWatchlist';
import { useToggleUpcomingShowInWatchList } from '@/appComponents/watchlist/useToggleUpcomingShowInWatchList';
import { ShowBadgeText } from '@/components/badges/ShowBadgeText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { useShowInCurrentAnyVideo } from '@/flows/videos/content/useShowInCurrentAnyVideo';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';

const CAPTION = 'Add to Watch List';

/** Adds an upcoming show to the watchlist, or removes it. Shown until the show starts. */
export const AddWatchListAction = memo((button: AnyVideoActionButtonProps) => {
  const show = useShowInCurrentAnyVideo();
  if (show?.type !== 'upcomingShow') return null;
  const { upcomingShow } = show;
  const { startsAt }: Partial<UpcomingShow> = upcomingShow;
  if (!startsAt || startsAt.toMillis() < Date.now()) return null;
  return <WatchListButton {...button} upcomingShow={upcomingShow} />;
});

const WatchListButton = ({
  upcomingShow,
  style,
  ...button
}: AnyVideoActionButtonProps & { upcomingShow: UpcomingShow }) => {
  const { rpx } = useResponsiveContext();
  const { added, toggleInWatchlist } = useToggleUpcomingShowInWatchList(upcomingShow);
  const { loading, onPromise } = toggleInWatchlist;
  return (
    <View style={[{ width: rpx(50) }, style]}>
      <AnyVideoAction
        {...button}
        label={added ? 'Remove from watch list' : 'Add to watch list'}
        disabled={loading}
        onPress={() => void onPromise()}
      >
        <AddToWatchlist added={added} loading={loading} size={rpx(50)} />
      </AnyVideoAction>
      {!added && (
        <ShowBadgeText semiBold align="center" fontSize={rpx(8)} opacity={0.75} mt={rpx(3)}>
          {CAPTION}
        </ShowBadgeText>
      )}
    </View>
  );
};
