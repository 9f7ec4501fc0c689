import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import type { AnyVideoCardProps } from '@/appComponents/videoCards/AnyVideoCard';
import { AnyVideoList } from '@/appComponents/videoCards/AnyVideoList';
import { useClipListProps } from '@/appComponents/videoCards/useClipListProps';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { ListNote } from '@/components/lists/ListNote';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { isWeb } from '@/services/environment';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';

const cardProps: Partial<AnyVideoCardProps> = { elements: ['profile'], profilePlacement: 'interior' };

const trackViewed = (video: AnyVideo) => {
  if (video.type !== AnyVideoType.ThankYou) return;
  AnalyticEvents.default.thankYouVideoViewed({
    type: video.thankYouType === 'RecipientToBuyer' ? 'gift_receiver_to_sender' : 'seller_to_buyer',
    as: 'buyer',
    from: 'received_thank_you_videos',
  });
};

const ThankYouVideos = ({ uid }: { uid: string }) => {
  const { pageSize, ...grid } = useClipListProps(cardProps);
  const pagination = useVideoMessageList({ uid, mode: 'buyer', type: 'thankYous' }, pageSize);
  return (
    <AnyVideoList
      {...grid}
      pagination={pagination}
      profileOpenScene="thank_you_video_card"
      showsVerticalScrollIndicator={isWeb}
      onPress={trackViewed}
      ListEmptyComponent={<ListNote loading={false} text="No thank-you videos yet." />}
    />
  );
};

/** The thank-you videos that the user has received from sellers, and from the receivers of gifts. */
const ReceivedThankYouVideosPageContent = () => {
  usePageViewTracking((events) => events.userReceivedThankYousPageViewed());
  // On wide layouts the grid has the panel's width, not the window's.
  return (
    <LayoutMeasurer>
      <SignedInOnly>{(uid) => <ThankYouVideos uid={uid} />}</SignedInOnly>
    </LayoutMeasurer>
  );
};
export default ReceivedThankYouVideosPageContent;
