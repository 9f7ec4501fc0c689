import { makeDebug } from '@/services/debug';

export const profileDebug = makeDebug('profile');
