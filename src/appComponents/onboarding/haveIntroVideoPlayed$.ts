import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const playsAtEveryLaunch = safeMarkDevFlag(false);

/** True once the intro video has played on this installation. Until then, signed-out users see the feed paused. */
export const haveIntroVideoPlayed$ = AppStorage.behaviorSubject$<true>(
  Key.PlayedIntroVideo,
  null,
  undefined,
  playsAtEveryLaunch,
);
