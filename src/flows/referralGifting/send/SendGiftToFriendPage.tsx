import { StyleSheet, View } from 'react-native';
import { ShareActionsRow } from '@/appComponents/sharing/ShareActionsRow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { NewListingThumbnail } from '@/components/listings/NewListingThumbnail';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import type { SendGiftParamList } from './sendGiftNavigation';
import { useShareGiftLink } from './useShareGiftLink';

export const SendGiftToFriendPage = ({ gift, variantId }: SendGiftParamList['_sendGift']) => {
  const { rpx } = useResponsiveContext();
  const shareBy = useShareGiftLink({ gift, variantId });
  const variant = gift.listing.variants?.find(({ id }) => id === variantId);
  usePageViewTracking((events) => events.referralGiftSendLinkPageViewed());
  return (
    <PanelScrollView style={{ flex: 1 }} contentContainerStyle={[styles.center, { padding: rpx(20) }]}>
      <Typography.Text align="center" color={Colors.Gray2}>
        Send the gift link to a friend using one of the icons below (SMS, Email, or Copy Link). After you have
        sent the gift link, click on the “Yes” button to return to the live shows
      </Typography.Text>
      <View style={[styles.center, { minHeight: rpx(246) }]}>
        <NewListingThumbnail listing={gift.listing} imageSize={rpx(120)} nameStyle={styles.name} />
        {variant && <Typography.Label color={Colors.Gray7}>{variant.name}</Typography.Label>}
      </View>
      <ShareActionsRow
        onPressSMS={() => shareBy('sms')}
        onPressEmail={() => shareBy('email')}
        onPressLink={() => shareBy('copy_link')}
        style={{ gap: rpx(16) }}
      />
    </PanelScrollView>
  );
};

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  name: { textAlign: 'center' },
});
