import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHoldForAnswer } from '@/appComponents/showSheet/useHoldForAnswer';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Button } from '@/components/buttons/Button';
import { LinkButton } from '@/components/buttons/LinkButton';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import AppModal from '@/components/modals/AppModal';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { formatAddress } from '@/domain/address/textsOfAddress';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { GiftBadge } from '@/flows/showcase/gifting/GiftBadge';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { HouseIcon } from '@/flows/showcase/gifting/icons';
import { DeclineModal } from './DeclineModal';
import { useAnswerGift } from './useAnswerGift';

/** Lets the user accept or decline a gift. */
const ReceivedGiftReminder = ({ reminder }: { reminder: GiftReminder }) => {
  const { rpx } = useResponsiveContext();
  const { sender, senderId, sellerId, listingSnapshot, variantId, shippingAddress } = reminder.orderInfo;
  const { accept, decline, isAnswered } = useAnswerGift(reminder);
  const accepting = useOnPromise(accept);
  const [isDeclineOpen, setIsDeclineOpen] = useState(false);
  const declining = useOnPromise(() => decline().finally(() => setIsDeclineOpen(false)));
  useHoldForAnswer(accepting.error !== undefined || declining.error !== undefined);

  const variant = variantId && listingSnapshot.variants?.find(({ id }) => id === variantId)?.name;
  const item = [variant, listingSnapshot.name].filter(Boolean).join(' - ');
  const size = rpx(90);
  return (
    <View style={styles.page}>
      <PanelScrollView style={styles.page} contentContainerStyle={{ padding: rpx(20), gap: rpx(20) }}>
        <View style={styles.pictures}>
          <UserOrNFTAvatar profile={sender} nftUrl={sender.nftImageUrl} size={size} />
          <GiftBadge size={rpx(44)} style={{ marginHorizontal: rpx(-10), zIndex: 1 }} />
          <KesImage
            uri={listingSnapshot.defaultImage}
            resizeTo={listingThumbnail}
            style={{ width: size, height: size, borderRadius: rpx(16) }}
          />
        </View>
        <Typography.Text align="center" size={rpx(15)} lineHeight={rpx(23)} color={Colors.Gray7}>
          <Typography.Text semiBold color={Colors.Black}>
            {screenNameOrNicknameWithInitial(sender)}
          </Typography.Text>
          {' just sent you a '}
          <Typography.Text semiBold color={Colors.Black}>
            {item}
          </Typography.Text>
          {' as a free gift.'}
        </Typography.Text>
        <View style={[styles.row, { gap: rpx(8) }]}>
          <HouseIcon size={rpx(20)} style={styles.icon} />
          <Typography.Text bold size={rpx(13)} lineHeight={rpx(19)} style={styles.text}>
            {formatAddress(shippingAddress ?? {})}
          </Typography.Text>
        </View>
        <View style={[styles.row, { gap: rpx(8) }]}>
          <ErrorCircleIcon size={rpx(18)} color={Colors.Orange} style={styles.icon} />
          <Typography.Text
            align="center"
            size={rpx(11)}
            lineHeight={rpx(16)}
            color={Colors.Orange}
            style={styles.text}
          >
            {/* A seller who sends a gift also ships it, and so sees the address. */}
            {senderId === sellerId
              ? 'The sender will know the applicable sales tax.'
              : 'Your address will NOT be disclosed to the sender, but the sender will know the applicable sales tax.'}
          </Typography.Text>
        </View>
      </PanelScrollView>
      {!isAnswered && (
        <PanelBottomView style={{ gap: rpx(12) }}>
          <LinkButton
            title="Decline this gift"
            textDecorationLine="none"
            textStyle={{ color: Colors.Gray7 }}
            onPress={accepting.loading ? undefined : () => setIsDeclineOpen(true)}
            style={styles.decline}
          />
          <Button title="Confirm" loading={accepting.loading} onPress={accepting.onPromise} />
        </PanelBottomView>
      )}
      <AppModal visible={isDeclineOpen}>
        <DeclineModal
          isLoading={declining.loading}
          onCancel={() => setIsDeclineOpen(false)}
          onDecline={declining.onPromise}
        />
      </AppModal>
    </View>
  );
};
export default ReceivedGiftReminder;

const styles = StyleSheet.create({
  page: { flex: 1 },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
  decline: { alignSelf: 'center', paddingVertical: 6 },
});
