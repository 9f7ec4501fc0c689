import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CommunityIcon } from '@/appComponents/chat/CommunityIcon';
import { WiredSendMessageButton } from '@/appComponents/chat/WiredSendMessageButton';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { Order } from '@/domain/order/Order';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

interface FloatSendMessageButtonProps {
  order: Order;
  /** Moves the button away from the right edge, where it would cover the order's amounts. */
  besideSums?: boolean;
}

/** A floating button that opens the chat with the order's other party. */
export const FloatSendMessageButton = ({
  order: { buyerId, sellerId },
  besideSums,
}: FloatSendMessageButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const targetUserId = useCurrentUserId() === sellerId ? buyerId : sellerId;
  const size = rpx(52);
  if (!targetUserId) return null;
  return (
    <WiredSendMessageButton targetUserId={targetUserId}>
      {({ onPress }) => (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Send a message"
          onPress={onPress}
          style={[styles.button, { right: rpx(besideSums ? 100 : 16), bottom: bottom + rpx(16) }]}
        >
          <GradientBorder
            colors={['#8C8C8C', Colors.Gray1]}
            innerBgColor={Colors.Gray1}
            borderRadius={size / 2}
            style={[styles.ring, { width: size, height: size }]}
          >
            <CommunityIcon size={rpx(26)} />
          </GradientBorder>
        </TouchableOpacity>
      )}
    </WiredSendMessageButton>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', borderRadius: 1000, boxShadow: '0px 4px 14px rgba(0, 0, 0, 0.25)' },
  ring: { alignItems: 'center', justifyContent: 'center' },
});
