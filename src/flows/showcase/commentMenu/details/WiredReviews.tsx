import { LinearGradient } from 'expo-linear-gradient';
import {
  ActivityIndicator,
  FlatList,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { anyVideoRelatedProviderFactory } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { WiredAnyVideoCard } from '@/appComponents/videoCards/WiredAnyVideoCard';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Typography } from '@/components/look/Typography';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';

const PAGE_SIZE = 15;

interface WiredReviewsProps {
  profile: Profile;
  containerWidth: number;
  onReviewPress: (review: AnyVideo) => void;
  onMoreReviewsPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const MoreButton = ({ size, radius, onPress }: { size: number; radius: number; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="See More" onPress={onPress}>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0.35)', 'rgba(255, 255, 255, 0.05)']}
        style={{ width: size, height: size, borderRadius: radius, padding: 1 }}
      >
        <View style={[styles.more, { borderRadius: radius - 1 }]}>
          <Typography.Text semiBold align="center" color="white" size={rpx(12)} lineHeight={rpx(18)}>
            {'See\nMore'}
          </Typography.Text>
        </View>
      </LinearGradient>
    </TouchableOpacity>
  );
};

/** For a seller, the reviews they have received; for any other user, those they have posted. */
export const WiredReviews = (props: WiredReviewsProps) => {
  const { profile, containerWidth, onReviewPress, onMoreReviewsPress, style } = props;
  const { rpx } = useResponsiveContext();
  const isAboutSeller = isSeller(profile);
  const { data, hasMore, isInitializing, error, reset } = useVideoMessageList(
    { mode: 'buyer', type: 'reviews', publicOnly: true, uid: profile.id, isSeller: isAboutSeller },
    PAGE_SIZE,
  );
  const [gap, radius] = [rpx(4), rpx(16)];
  const [size] = computeGridLayoutItemSize({
    gridWidth: containerWidth,
    numberOfColumns: 3.5,
    gridPadding: 0,
    cellMargin: { top: 0, right: gap, bottom: 0, left: 0 },
    aspectRatio: 1,
  });
  const relatedVideos = anyVideoRelatedProviderFactory(data);
  const card = (review: AnyVideo, index: number) => (
    <Entrance from={{ y: rpx(50) }} delay={index * 15}>
      <WiredAnyVideoCard
        video={review}
        profileOpenScene="review_video_card"
        elements={['like']}
        coverType="image"
        imageCoverType="product-image"
        withImageCoverBg={false}
        onProvideRelatedVideos={relatedVideos}
        onPress={onReviewPress}
        style={{ width: size, height: size }}
        contentContainerStyle={{ borderRadius: radius }}
      />
    </Entrance>
  );
  const items: (AnyVideo | 'more')[] = hasMore ? [...data, 'more'] : data;
  const content = () => {
    if (isInitializing) return <ActivityIndicator color="white" style={{ height: size }} />;
    if (error) return <ListFailure onRetry={reset} style={[styles.failure, { height: size }]} />;
    if (!items.length)
      return (
        <View pointerEvents="none" style={[styles.nothing, { height: size }]}>
          <Typography.Text size={rpx(12)} lineHeight={rpx(18)} color="rgba(255, 255, 255, 0.5)">
            No reviews right now.
          </Typography.Text>
        </View>
      );
    return (
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={(item) => (item === 'more' ? item : item.id)}
        contentContainerStyle={{ gap }}
        renderItem={({ item, index }) =>
          item === 'more' ? (
            <MoreButton size={size} radius={radius} onPress={onMoreReviewsPress} />
          ) : (
            card(item, index)
          )
        }
      />
    );
  };
  return (
    <View pointerEvents="box-none" style={[{ gap: rpx(10), paddingBottom: rpx(10) }, style]}>
      <View pointerEvents="none">
        <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(16)} color="white">
          {isAboutSeller ? 'Reviews Received' : 'Reviews Posted'}
        </Typography.Text>
      </View>
      {content()}
    </View>
  );
};

const styles = StyleSheet.create({
  nothing: { justifyContent: 'center' },
  failure: { margin: 0, justifyContent: 'center', alignItems: 'flex-start' },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#333' },
});
