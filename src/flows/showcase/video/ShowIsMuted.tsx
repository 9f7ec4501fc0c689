import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { Indicator } from './Indicator';
import { isMutedShown$ } from './notices';

/** Reminds a host or guest on camera that they are muted: nobody hears them, and they hear nobody. */
export const ShowIsMuted = () => {
  const { muted$ } = useShowCaseContext();
  const isShown = useLocalObservable(() => isMutedShown$(muted$), [muted$], false);
  return isShown && <Indicator text="You have muted" />;
};
