import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AddShippingAddressReminderMonitor } from './AddShippingAddressReminderMonitor';

export const WiredAddShippingAddressReminderMonitor = () => {
  const { type } = useCurrentShow();
  const userId = useCurrentUserId();
  return userId && type === 'liveShow' ? <AddShippingAddressReminderMonitor /> : null;
};
