import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/** This device sends the show, but not from this room: its host or guest has only come by. */
export const useIsPassingBy = () => {
  const isBroadcasting = useCheckIsBroadcasting()(useCurrentShow());
  const [mayFilm] = useBehaviorSubject(useShowCaseContext().mayFilm$);
  return isBroadcasting && !mayFilm;
};
