import type { CurrentShow } from './CurrentShow';
import { showInfo } from './showInfo';

/** The live show and the replay of one stream are the same show; an announcement is another. */
export const currentShowEquals = (a: CurrentShow, b: CurrentShow) =>
  showInfo(a).identifier === showInfo(b).identifier;
