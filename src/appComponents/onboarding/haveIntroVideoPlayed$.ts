import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const playsAtEveryLaunch = safeMarkDevFlag(false);

/** True once the opening film has played on this install. Until then nothing else that moves competes with it. */
export const haveIntroVideoPlayed$ = AppStorage.behaviorSubject$<true>(
  Key.PlayedIntroVideo,
  null,
  undefined,
  playsAtEveryLaunch,
);
