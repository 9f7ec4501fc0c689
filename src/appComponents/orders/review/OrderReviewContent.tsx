import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { RetryUpload } from '@/components/errors/RetryUpload';
import { CloseIcon } from '@/components/icons/lineIcons';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ImageCarousel, kDefaultImageCarouselHeight } from '@/components/photoViewer/ImageCarousel';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { ReviewRequest } from '@/domain/order/ReviewRequest';
import { EmojiChoice } from './EmojiChoice';
import { useSubmitReview } from './useSubmitReview';

/** The largest share of the window's height for the picture: the faces must be in view in a low window too. */
const PICTURE_SHARE = 0.36;

/** The buyer chooses a face to rate an order, and goes on to the review's video. */
export const OrderReviewContent = ({ onClose, ...request }: ReviewRequest & { onClose?: () => void }) => {
  const { rpx } = useResponsiveContext();
  const { height } = useWindowDimensions();
  const { order, message } = request;
  const [emoji, setEmoji] = useState(message?.type === AnyVideoType.Review ? message.emoji : undefined);
  const { isSubmitting, hasFailed, next, retry } = useSubmitReview(request, emoji);
  const { defaultImage, extraImages } = order.listingSnapshot ?? {};
  const images = [defaultImage, ...(extraImages ?? [])].filter(isNotNull);
  const sellerName = order.seller?.storeFrontName ?? '';
  return (
    <PanelScrollViewProvider>
      <PanelScrollView style={styles.page}>
        <ImageCarousel
          images={images}
          resizeMode="cover"
          height={Math.min(kDefaultImageCarouselHeight, height * PICTURE_SHARE)}
        />
        {onClose && (
          <Center.Touchable
            accessibilityRole="button"
            aria-label="Close"
            onPress={onClose}
            style={[styles.close, { width: rpx(32), height: rpx(32) }]}
          >
            <CloseIcon fill={Colors.Black} />
          </Center.Touchable>
        )}
        <View style={{ padding: rpx(20) }}>
          <Typography.Text role="heading" medium align="center" lineHeight={rpx(26)}>
            {'How was your order from '}
            <Typography.H3 semiBold size={rpx(18)}>
              {sellerName}
            </Typography.H3>
            {' ?'}
          </Typography.Text>
          <EmojiChoice chosen={emoji} sellerName={sellerName} disabled={isSubmitting} onChoose={setEmoji} />
        </View>
      </PanelScrollView>
      <PanelBottomView style={{ gap: rpx(8) }}>
        {hasFailed ? (
          <RetryUpload what="review" onPress={retry} />
        ) : (
          <Typography.Label size={rpx(10)} color={Colors.Gray7} align="center">
            This review will be public in this seller's public profile
          </Typography.Label>
        )}
        <Button
          title={isSubmitting ? 'Uploading... ' : 'Next'}
          disabled={!emoji}
          loading={isSubmitting}
          onPress={next}
        />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', top: 14, left: 14, borderRadius: 1000, backgroundColor: Colors.White },
});
