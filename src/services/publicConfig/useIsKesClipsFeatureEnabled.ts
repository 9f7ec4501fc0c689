import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from './featureFlags';

const turnedOff = safeMarkDevFlag(false);

export const useIsKesClipsFeatureEnabled = () =>
  useObservable(featureFlags.enableKesClipsSeller, 'feature-flag.kes-clips.enabled') && !turnedOff;
