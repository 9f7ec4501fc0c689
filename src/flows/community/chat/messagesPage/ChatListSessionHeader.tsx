import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import {
  type ChatGatewayStatus,
  useChatGatewayConnectionStatus,
  useChatGatewayContext,
} from '@/services/chat/gateway/ChatGatewayContext';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const troubles: Partial<Record<ChatGatewayStatus, string>> = {
  disconnected: 'Disconnected',
  error: 'Connection error',
};

/** Shows the number of conversations, and whether the chat connection is down. */
export const ChatListSessionHeader = ({
  sessionCount,
  loading,
}: {
  sessionCount: number;
  loading: boolean;
}) => {
  const { rpx } = useResponsiveContext();
  const { reconnect } = useChatGatewayContext();
  const status = useChatGatewayConnectionStatus();
  const trouble = useCurrentUserId() && troubles[status];
  const isConnecting = status === 'connecting';
  return (
    <View style={[styles.row, { height: rpx(44), paddingHorizontal: rpx(16) }]}>
      <Typography.Text role="heading" semiBold size={rpx(12)} color={Colors.Gray5} style={styles.title}>
        {`Private Messages (${sessionCount})`}
      </Typography.Text>
      {trouble && (
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={reconnect}>
          <Typography.Label color={Colors.Red}>{trouble}</Typography.Label>
        </TouchableOpacity>
      )}
      {isConnecting && <Typography.Label color={Colors.Gray11}>{'Connecting... '}</Typography.Label>}
      {(isConnecting || loading) && <ActivityIndicator color={Colors.Gray11} style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  spinner: { transform: [{ scale: 0.7 }] },
});
