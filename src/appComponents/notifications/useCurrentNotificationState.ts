import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { notificationState$ } from '@/services/session/notificationState$';

export const useCurrentNotificationState = () => useBehaviorSubject(notificationState$)[0];
