import { useState } from 'react';
import { NEVER } from 'rxjs';
import { fromLiveShow$ } from '@/appComponents/currentShow/showStreams';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** `paying`: a checkout or an offer is open. `result`: the receipt is in front, or another result. */
export type PurchaseStep = 'paying' | 'result';

/**
 * The show whose room is open. `latest` can change to another show: an announced show goes on air, or a seller's show
 * ends and their store opens. A viewer who is paying or answering an offer first finishes that in the old room, since
 * the checkout and the offer exist only there.
 */
export const useShowOfRoom = (latest: CurrentShow, step: PurchaseStep | undefined): CurrentShow => {
  const [entered, setEntered] = useState(latest);
  /** Whether the viewer has been paying, or answering an offer, since `latest` changed to another show. */
  const [hasPaidSince, setPaidSince] = useState(false);
  // Viewers may leave an older receipt open while they watch: it must not hide the start of the next show from them.
  const isBusy = step === 'paying' || (step === 'result' && (hasPaidSince || latest.type !== 'liveShow'));
  const stays = isBusy && showInfo(entered).identifier !== showInfo(latest).identifier;
  const paysSince = stays && (step === 'paying' || hasPaidSince);
  if (paysSince !== hasPaidSince) setPaidSince(paysSince);
  if (!stays && entered !== latest) setEntered(latest);
  // `latest` is another show now, so subscribe to the old one here: a guest's camera must close when the old show ends.
  const liveShowId = stays && entered.type === 'liveShow' ? entered.liveStream.id : undefined;
  const followed = useLocalObservable(() => (liveShowId ? fromLiveShow$(liveShowId) : NEVER), [liveShowId]);
  const old = followed ?? entered;
  return stays && showInfo(old).exists ? old : latest;
};
