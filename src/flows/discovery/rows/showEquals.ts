import type { CurrentShow } from '@/domain/show/CurrentShow';
import { currentShowEquals } from '@/domain/show/currentShowEquals';
import { showInfo } from '@/domain/show/showInfo';

/** The same show in the same state: one that went on air is drawn anew. */
export const showEquals = (a: CurrentShow, b: CurrentShow) =>
  a.type === b.type &&
  currentShowEquals(a, b) &&
  showInfo(a).activeLiveStreamId === showInfo(b).activeLiveStreamId;
