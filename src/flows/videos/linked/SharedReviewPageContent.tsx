import { filter, firstValueFrom } from 'rxjs';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { docQuery, snapshotToDataWithId } from '@/services/cloud';
import { orderVideoMessageToInfo } from '@/services/videos/orderVideoMessageToInfo';
import { videoMessageQuery } from '@/services/videos/videoMessageQuery';
import { LinkedVideo } from './LinkedVideo';

interface SharedReviewPageProps {
  /** Id of the review's message. */
  id: string;
  onPageViewed?: (events: AnalyticEvents) => void;
}

const loadReview = async (id: string) => {
  // Without a connection, `get` would fail. A listener waits for the connection. A cached review may have been deleted.
  const message = await firstValueFrom(
    docQuery(videoMessageQuery(id)).pipe(filter(({ metadata }) => !metadata.fromCache)),
  );
  const { available, purpose } = message.data() ?? {};
  if (!available || purpose !== MessagePurpose.review)
    throw new Error('Review does not exist or has been deleted permanently');
  return orderVideoMessageToInfo(snapshotToDataWithId(message));
};

const SharedReviewPageContent = ({ id, onPageViewed }: SharedReviewPageProps) => (
  <LinkedVideo
    name={id}
    load={() => loadReview(id)}
    onLoaded={() => onPageViewed?.(AnalyticEvents.default)}
  />
);
export default SharedReviewPageContent;
