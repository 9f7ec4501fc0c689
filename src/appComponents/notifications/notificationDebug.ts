import { isDebugEnabled, makeDebug } from '@/services/debug';

export const notificationDebug = makeDebug('notification-permissions', isDebugEnabled('notification'));
