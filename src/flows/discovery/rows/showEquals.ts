import type { CurrentShow } from '@/domain/show/CurrentShow';
import { currentShowEquals } from '@/domain/show/currentShowEquals';
import { showInfo } from '@/domain/show/showInfo';

/** Whether a card needs no re-render: both are the same show, which hasn't gone live meanwhile. */
export const showEquals = (a: CurrentShow, b: CurrentShow) =>
  a.type === b.type &&
  currentShowEquals(a, b) &&
  showInfo(a).activeLiveStreamId === showInfo(b).activeLiveStreamId;
