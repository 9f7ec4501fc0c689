import { makeDebug } from '@/services/debug';

export const rovantaDebug = makeDebug('rovanta');
