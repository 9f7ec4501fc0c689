import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ChatMessage, ChatUser } from '@/domain/chat/ChatMessage';
import { getMessageThumbnailUrl } from '@/domain/chat/messageContent';
import type { ReceivedChatNotificationSummary } from '@/services/chat/GlobalChatContext';
import { ChatUserAvatar } from './ChatUserAvatar';
import { CommunityIcon } from './CommunityIcon';

const MOST_AVATARS = 12;

type ChatNotificationContentProps =
  | { type: 'message'; msg: ChatMessage; title?: string; body?: string }
  | { type: 'summary'; summary: ReceivedChatNotificationSummary; isHosting: boolean };

interface Card {
  senders: ChatUser[];
  title?: string;
  body?: string;
  action: string;
  thumbnail?: string;
}

const cardOf = (props: ChatNotificationContentProps): Card => {
  if (props.type === 'message') {
    const { msg, title, body } = props;
    return {
      senders: [msg.from],
      title,
      body,
      action: 'GO TO MESSAGE',
      thumbnail: getMessageThumbnailUrl(msg),
    };
  }
  const senders = [...props.summary.senders.values()];
  const [first, second] = senders;
  const action = 'GO TO COMMUNITY';
  const activity = props.isHosting ? 'hosting a live show' : 'watching a live show';
  const missed = `you ${props.summary.messageCount} messages while you were ${activity}`;
  if (!second) return { senders, title: first?.name, body: `Sent ${missed}`, action };
  const others = senders.length === 2 ? second.name : `other ${senders.length - 1}`;
  return {
    senders,
    title: 'You have new messages',
    body: `${first?.name} and ${others} sent ${missed}`,
    action,
  };
};

const SenderRow = ({ senders }: { senders: ChatUser[] }) => {
  const { rpx } = useResponsiveContext();
  const size = rpx(24);
  const more = senders.length - MOST_AVATARS;
  return (
    <View style={[styles.row, { marginTop: rpx(6) }]}>
      {senders.slice(0, MOST_AVATARS).map((sender, index) => (
        <ChatUserAvatar
          key={sender.userId}
          user={sender}
          size={size}
          style={[styles.rim, { marginLeft: index ? -rpx(6) : 0, zIndex: MOST_AVATARS - index }]}
        />
      ))}
      {more > 0 && (
        <View style={[styles.more, { minWidth: size, height: size, marginLeft: rpx(2) }]}>
          <Typography.Text bold size={rpx(9)} color={Colors.Gray2}>{`${more}+`}</Typography.Text>
        </View>
      )}
    </View>
  );
};

/** The content of a snackbar about one new message, or about all that were missed during a live show. */
export const ChatNotificationContent = (props: ChatNotificationContentProps) => {
  const { rpx } = useResponsiveContext();
  const { senders, title, body, action, thumbnail } = cardOf(props);
  const onlySender = senders.length === 1 ? senders[0] : undefined;
  return (
    <View style={styles.card}>
      <View style={[styles.row, { padding: rpx(12), gap: rpx(10) }]}>
        {onlySender && <ChatUserAvatar user={onlySender} size={rpx(50)} />}
        <View style={styles.texts}>
          <Typography.Text bold numberOfLines={1} color={Colors.Black}>
            {title}
          </Typography.Text>
          <Typography.Label numberOfLines={3} color={Colors.Gray2}>
            {body}
          </Typography.Label>
          {senders.length > 1 && <SenderRow senders={senders} />}
        </View>
        {thumbnail ? (
          // The sender chose this URL: without a boundary, an error in the image would crash the whole app.
          <ErrorBoundary>
            <KesImage uri={thumbnail} style={{ width: rpx(50), height: rpx(50), borderRadius: rpx(4) }} />
          </ErrorBoundary>
        ) : null}
      </View>
      <View style={[styles.row, styles.footer, { height: rpx(32), paddingHorizontal: rpx(12), gap: rpx(6) }]}>
        <CommunityIcon width={rpx(14)} height={rpx(14)} fill={Colors.Purple} />
        <Typography.Text semiBold size={rpx(11)} color={Colors.Gray2} style={styles.texts}>
          Community
        </Typography.Text>
        <Typography.Text bold size={rpx(11)} color={Colors.Purple}>
          {action}
        </Typography.Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: 400, maxWidth: '100%', backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  rim: { borderWidth: 1, borderColor: Colors.White },
  more: { alignItems: 'center', justifyContent: 'center', borderRadius: 1000, backgroundColor: Colors.Gray6 },
  footer: { backgroundColor: Colors.LayoutBG },
});
