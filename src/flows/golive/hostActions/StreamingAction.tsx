import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { ActionItem } from './ActionItem';
import { StreamingIcon } from './icons';

/** Takes an announced show on the air, or leads back to the stream that was begun for it. */
export const StreamingAction = ({ show: { id, liveStreamId } }: { show: UpcomingShow }) => {
  const navigation = useKesNavigation();
  const stream = () => {
    if (liveStreamId)
      return navigation.replace('showcase', { urlCode: SpecialUrlCode.liveShow(liveStreamId) });
    navigation.replace('goLive', {
      screen: '_preview',
      params: {
        upcomingShowId: id,
        onPageViewed: (events) => {
          events.sellerUpcomingShowStartLivestreamShowInfoConfirmPageViewed();
          return true;
        },
      },
    });
  };
  return (
    <ActionItem
      title={liveStreamId ? 'Resume Streaming' : 'Start Streaming'}
      icon={<StreamingIcon />}
      onPress={stream}
    />
  );
};
