import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { anyVideoRelatedProviderFactory } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { useAnyVideoListMetrics } from '@/appComponents/videoCards/useAnyVideoListMetrics';
import { useVideoCoverOptions } from '@/appComponents/videoCards/useVideoCoverOptions';
import { WiredAnyVideoCard, type WiredAnyVideoCardProps } from '@/appComponents/videoCards/WiredAnyVideoCard';
import { Center } from '@/components/layout/Center';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomSpacer } from '@/components/lists/BottomSpacer';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { OrdersWithoutReviewsContent } from './OrdersWithoutReviewsContent';
import { SectionHeader, SectionNote } from './Section';
import type { SentReviewsParamList } from './SentReviewsParamList';
import { useCheckForNewReviews } from './useCheckForNewReviews';
import { kStoreBelowCard, reportReviewViewed, useSentReviews } from './useSentReviews';

const SHOWN = 5;
const cardProps: Partial<WiredAnyVideoCardProps> = {
  elements: ['emoji', 'profile'],
  ...kStoreBelowCard,
};

interface ReviewRowProps {
  reviews: AnyVideo[];
  onChanged: () => void;
  onSeeMore: () => void;
}

const ReviewRow = ({ reviews, onChanged, onSeeMore }: ReviewRowProps) => {
  const { rpx } = useResponsiveContext();
  const cover = useVideoCoverOptions();
  const play = useIsFocused();
  const { cellContentWidth: width, cellContentHeight: height } = useAnyVideoListMetrics({
    layoutMetrics: {
      padding: rpx(10),
      cell: { margin: { top: 0, right: rpx(8), bottom: 0, left: 0 }, aspectRatio: 13 / 21 },
    },
  });
  const box = { width, height, flex: undefined, borderRadius: rpx(15) };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: rpx(8), paddingHorizontal: rpx(10) }}
    >
      {reviews.slice(0, SHOWN).map((review) => (
        <WiredAnyVideoCard
          key={review.id}
          {...cover}
          {...cardProps}
          video={review}
          editable
          play={play}
          style={{ width }}
          contentContainerStyle={box}
          onProvideRelatedVideos={anyVideoRelatedProviderFactory(reviews)}
          onPress={reportReviewViewed}
          onUpdated={onChanged}
          onDeleted={onChanged}
        />
      ))}
      {reviews.length > SHOWN && (
        <Center.Touchable accessibilityRole="button" onPress={onSeeMore} style={[box, styles.more]}>
          <Typography.Label semiBold color={Colors.Gray7} align="center">
            {'See more\n. . .'}
          </Typography.Label>
        </Center.Touchable>
      )}
    </ScrollView>
  );
};

const SentReviews = ({ uid }: { uid: string }) => {
  const navigation = useNavigation<StackNavigationProp<SentReviewsParamList>>();
  // Loads one more than is shown, to know whether there are more.
  const { data: reviews, isInitializing, error, reset } = useSentReviews(uid, SHOWN + 1);
  const { onNewReview } = useCheckForNewReviews({ isLoading: isInitializing, reviews, fetch: reset });
  const showAll = () => navigation.push('_myAllSentReviews');
  return (
    <LayoutMeasurer>
      <ScrollView>
        <SectionHeader title="My Reviews" onPress={showAll} />
        {reviews.length > 0 && <ReviewRow reviews={reviews} onChanged={reset} onSeeMore={showAll} />}
        {Boolean(error) && <ListFailure onRetry={reset} />}
        {!error && !reviews.length && (
          <SectionNote isLoading={isInitializing} text="You don't have any sent reviews right now." />
        )}
        <OrdersWithoutReviewsContent onNewReview={onNewReview} />
        <BottomSpacer size={20} />
      </ScrollView>
    </LayoutMeasurer>
  );
};

/** The buyer's latest reviews, and the purchases that still wait for one. */
const SentReviewsPage = () => <SignedInOnly>{(uid) => <SentReviews uid={uid} />}</SignedInOnly>;
export default SentReviewsPage;

const styles = StyleSheet.create({
  more: { backgroundColor: Colors.White, borderWidth: 1, borderColor: Colors.Gray6 },
});
