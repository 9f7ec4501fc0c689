import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { ActionItem } from './ActionItem';
import { StreamingIcon } from './icons';

/** Opens the form that starts an upcoming show's live stream, or the live show if it has already started. */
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
