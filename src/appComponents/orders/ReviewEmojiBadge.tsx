import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import { ReviewEmojis } from './reviewEmojis';

interface ReviewEmojiBadgeProps {
  emoji: OrderVideoReviewEmoji;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A buyer's rating of an order. The caller sets its colours, with `getEmojiColorStyle`. */
export const ReviewEmojiBadge = ({ emoji, style, textStyle }: ReviewEmojiBadgeProps) => {
  const { rpx } = useResponsiveContext();
  const { image, title } = ReviewEmojis[emoji] ?? {};
  if (!title) return null;
  const side = rpx(12);
  return (
    <View style={[styles.badge, { height: rpx(20), padding: rpx(2), borderRadius: rpx(10) }, style]}>
      <Image source={image} style={{ width: side, height: side, margin: rpx(3) }} />
      <Typography.Label size={rpx(10)} lineHeight={rpx(12)} color="#fff" mr={rpx(5)} style={textStyle}>
        {title}
      </Typography.Label>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
});
