import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { Indicator } from './Indicator';
import { isMutedShown$ } from './notices';

/** Reminds hosts that nobody hears them. */
export const ShowIsMuted = () => {
  const { muted$ } = useShowCaseContext();
  const isShown = useLocalObservable(() => isMutedShown$(muted$), [muted$], false);
  return isShown && <Indicator text="You have muted" />;
};
