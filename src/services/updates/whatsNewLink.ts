import { kCareersUrl } from '@/domain/constants';

/** Tells what changed in recent releases. */
export const whatsNewLink = process.env.EXPO_PUBLIC_WHATS_NEW_URL || `${kCareersUrl}whats-new/`;
