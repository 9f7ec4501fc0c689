import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';

/** The clips service also lists what is private or not ready yet. */
export const isPublishedClip = ({ status, visibility }: KesClipVideoInfo) =>
  status === 'processed' && visibility === 'public';
