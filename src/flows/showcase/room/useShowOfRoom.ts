import { useState } from 'react';
import { NEVER } from 'rxjs';
import { fromLiveShow$ } from '@/appComponents/currentShow/showStreams';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** `result`: the viewer has paid or accepted something, and its result is in front. */
export type PurchaseStep = 'paying' | 'result';

/**
 * The show whose room is open. A link can lead from one show to the next: an announced show goes on air, or a seller's
 * show ends and their store opens. A viewer who is paying or answering an offer first finishes that in the old room,
 * since the checkout and the offer exist only there.
 */
export const useShowOfRoom = (latest: CurrentShow, step: PurchaseStep | undefined): CurrentShow => {
  const [entered, setEntered] = useState(latest);
  const [isLate, setLate] = useState(false);
  // Viewers who wait for a show may leave an older receipt open: it must not hide the start from them.
  const isBusy = step === 'paying' || (step === 'result' && (isLate || latest.type !== 'liveShow'));
  const stays = isBusy && showInfo(entered).identifier !== showInfo(latest).identifier;
  if (stays !== isLate) setLate(stays);
  if (!stays && entered !== latest) setEntered(latest);
  // The link no longer follows the old show. A guest's camera must still close when that show ends.
  const liveShowId = stays && entered.type === 'liveShow' ? entered.liveStream.id : undefined;
  const followed = useLocalObservable(() => (liveShowId ? fromLiveShow$(liveShowId) : NEVER), [liveShowId]);
  const old = followed ?? entered;
  return stays && showInfo(old).exists ? old : latest;
};
