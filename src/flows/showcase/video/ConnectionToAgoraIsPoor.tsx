import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { Indicator } from './Indicator';
import { isPoorConnectionShown$ } from './notices';

export const ConnectionToAgoraIsPoor = () => {
  const { localStreamingPoorQuality$ } = useShowCaseContext();
  const isShown = useLocalObservable(
    () => isPoorConnectionShown$(localStreamingPoorQuality$),
    [localStreamingPoorQuality$],
    false,
  );
  return isShown && <Indicator text="Having trouble connecting, try switching networks!" />;
};
