import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ReceiveGiftReminderMonitor } from './ReceiveGiftReminderMonitor';

export const WiredReceiveGiftReminderMonitor = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  return userId && show.type === 'liveShow' ? (
    <ReceiveGiftReminderMonitor liveStreamId={show.liveStream.id} />
  ) : null;
};
