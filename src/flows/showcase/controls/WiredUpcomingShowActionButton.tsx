import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { WiredAddToWatchlist } from '@/appComponents/watchlist/WiredAddToWatchlist';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isPastShow } from '@/domain/show/isPastShow';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { TopRightActionIconContainer } from './TopRightActionIconContainer';

/** Adds an announced show to the viewer's watch list. Hidden once the show's start time has passed. */
export const WiredUpcomingShowActionButton = () => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const announceUserInteracted = useAnnounceUserInteracted();
  if (show.type !== 'upcomingShow' || isPastShow(show)) return null;
  return (
    <TopRightActionIconContainer>
      <WiredAddToWatchlist
        upcoming={show.upcomingShow}
        size={rpx(50)}
        tintColor="white"
        onPress={announceUserInteracted}
      />
    </TopRightActionIconContainer>
  );
};
