import { isDebugEnabled, makeDebug } from '@/services/debug';

export const debug = makeDebug('discovery:available-shows', isDebugEnabled('discovery'));
