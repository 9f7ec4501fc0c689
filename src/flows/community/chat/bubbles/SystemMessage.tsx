import { memo, Suspense } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import {
  type ChatMessageOf,
  type ChatMessageType,
  type OrderAnnouncementContent,
  SystemMessageType,
} from '@/domain/chat/ChatMessage';
import { useUserProfile } from '@/services/session/useUserProfile';
import { BubbleText, TextBox } from './TextBox';
import { UpgradeText } from './UnsupportedMessage';

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" onPress={onPress}>
    <BubbleText color={Colors.Gray11}>{text}</BubbleText>
  </TouchableOpacity>
);

const OrderAnnouncement = ({ order }: { order: OrderAnnouncementContent }) => {
  const { buyerId, buyerName, sellerName = '', orderId, orderNumber = '' } = order;
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const buyer = useUserProfile(buyerId);
  const openBuyer = useOpenUserProfile({ profile: buyer });
  const text = `Placed an order from ${sellerName} `;
  const openOrder = () =>
    orderId && navigation.navigate('ordersFlow', { screen: 'orderDetail', params: { orderId } });
  return (
    <TextBox mode="normal" style={{ gap: rpx(5) }}>
      <View style={[styles.row, { columnGap: rpx(2) }]}>
        <BubbleText>{buyerName}</BubbleText>
        <Link text={`@${buyer?.username ?? ''}`} onPress={() => openBuyer()} />
      </View>
      <View style={styles.row}>
        <BubbleText color={Colors.Gray10}>{text}</BubbleText>
        <Link text={`#${orderNumber}`} onPress={openOrder} />
      </View>
    </TextBox>
  );
};

/** A message from the marketplace itself, not from a user. */
export const SystemMessage = memo(
  ({ message: { content } }: { message: ChatMessageOf<ChatMessageType.SystemMessage> }) => {
    switch (content.type) {
      case SystemMessageType.Text:
        return (
          <TextBox mode="normal">
            <BubbleText>{content.content?.text}</BubbleText>
          </TextBox>
        );
      case SystemMessageType.OrderAnnouncement:
        return (
          <Suspense>
            <OrderAnnouncement order={content.content ?? {}} />
          </Suspense>
        );
      default:
        return <UpgradeText />;
    }
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
