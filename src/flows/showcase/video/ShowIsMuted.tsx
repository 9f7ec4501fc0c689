import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { Indicator } from './Indicator';
import { isMutedShown$ } from './notices';

/** Reminds whoever is filmed that nobody hears them, and that they hear nobody. */
export const ShowIsMuted = () => {
  const { muted$ } = useShowCaseContext();
  const isShown = useLocalObservable(() => isMutedShown$(muted$), [muted$], false);
  return isShown && <Indicator text="You have muted" />;
};
