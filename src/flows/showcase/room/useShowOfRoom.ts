import { useState } from 'react';
import { NEVER } from 'rxjs';
import { fromLiveShow$ } from '@/appComponents/currentShow/showStreams';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/**
 * The show whose room is open. A link can lead from one show to the next: an announced show goes on air, or a seller's
 * show ends and their store opens. A viewer who is paying or answering an offer first finishes that in the old room,
 * since the checkout and the offer exist only there.
 */
export const useShowOfRoom = (latest: CurrentShow, isPaying: boolean): CurrentShow => {
  const [entered, setEntered] = useState(latest);
  const isLate = isPaying && showInfo(entered).identifier !== showInfo(latest).identifier;
  if (!isLate && entered !== latest) setEntered(latest);
  // The link no longer follows the old show. A guest's camera must still close when that show ends.
  const liveShowId = isLate && entered.type === 'liveShow' ? entered.liveStream.id : undefined;
  const followed = useLocalObservable(() => (liveShowId ? fromLiveShow$(liveShowId) : NEVER), [liveShowId]);
  const old = followed ?? entered;
  return isLate && showInfo(old).exists ? old : latest;
};
