import { kCareersUrl } from '@/domain/constants';
import { config } from '@/services/environment';

/** Tells what changed in recent releases. */
export const whatsNewLink = config.whatsNewUrl || `${kCareersUrl}whats-new/`;
