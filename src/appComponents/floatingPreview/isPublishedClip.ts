import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';

/** False for clips that are private or not ready yet, which the clips service lists too. */
export const isPublishedClip = ({ status, visibility }: KesClipVideoInfo) =>
  status === 'processed' && visibility === 'public';
