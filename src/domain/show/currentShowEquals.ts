import type { CurrentShow } from './CurrentShow';
import { showInfo } from './showInfo';

/** A live show equals its own replay, but not its announcement. */
export const currentShowEquals = (a: CurrentShow, b: CurrentShow) =>
  showInfo(a).identifier === showInfo(b).identifier;
