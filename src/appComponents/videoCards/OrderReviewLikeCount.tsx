import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useReviewUpvoteCount } from '@/services/videos/useReviewUpvoteCount';
import { SpottingLightIcon } from './SpottingLightIcon';

interface OrderReviewLikeCountProps {
  review: Extract<AnyVideo, { type: 'review' }>;
  liveUpdate?: boolean;
}

export const OrderReviewLikeCount = ({ review, liveUpdate }: OrderReviewLikeCountProps) => {
  const { rpx } = useResponsiveContext();
  const count = useReviewUpvoteCount(review, liveUpdate);
  if (!count) return null;
  const height = rpx(22);
  return (
    <BlurView
      tint="dark"
      aria-label={`${count} likes`}
      style={[
        styles.pill,
        { minWidth: rpx(39), height, borderRadius: height / 2, paddingHorizontal: rpx(6), gap: rpx(2) },
      ]}
    >
      <SpottingLightIcon size={rpx(10)} />
      <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} color={Colors.Lime} numberOfLines={1}>
        {count}
      </Typography.Text>
    </BlurView>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
