import { isDebugEnabled, makeDebug } from '@/services/debug';

export const loginDebug = makeDebug('login-presenter', isDebugEnabled('loginPresenter'));
