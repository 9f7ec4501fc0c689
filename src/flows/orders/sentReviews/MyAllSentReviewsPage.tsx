import { Platform } from 'react-native';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { AnyVideoList } from '@/appComponents/videoCards/AnyVideoList';
import { useClipListProps } from '@/appComponents/videoCards/useClipListProps';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { kStoreBelowCard, reportReviewViewed, useSentReviews } from './useSentReviews';

const Grid = ({ uid }: { uid: string }) => {
  const { pageSize, ...grid } = useClipListProps({ ...kStoreBelowCard, elements: ['profile'] });
  return (
    <AnyVideoList
      {...grid}
      pagination={useSentReviews(uid, pageSize)}
      profileOpenScene="review_video_card"
      showsVerticalScrollIndicator={Platform.OS === 'web'}
      onPress={reportReviewViewed}
    />
  );
};

const MyAllSentReviewsPage = () => (
  <LayoutMeasurer>
    <SignedInOnly>{(uid) => <Grid uid={uid} />}</SignedInOnly>
  </LayoutMeasurer>
);
export default MyAllSentReviewsPage;
