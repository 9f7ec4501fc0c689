import { BehaviorSubject } from 'rxjs';
import { isWeb } from '@/services/environment';

/** Whether this device may show push messages, and under which token they reach it. */
export type NotificationState =
  { type: 'pending' } | { type: 'granted'; token: string } | { type: 'rejected' };

export const notificationState$ = new BehaviorSubject<NotificationState>({
  type: isWeb ? 'rejected' : 'pending',
});
