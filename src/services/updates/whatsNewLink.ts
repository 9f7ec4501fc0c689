import { kCareersUrl } from '@/domain/constants';
import { config } from '@/services/environment';

export const whatsNewLink = config.whatsNewUrl || `${kCareersUrl}whats-new/`;
