import { firstValueFrom, takeUntil, timer } from 'rxjs';
import { currentAuction$ } from '@/flows/showcase/auction/context/auctionQueries';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { appWideHolder } from '@/services/observables/useObservableResourceHolder';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { getShow } from './getShow';

/** In ms. By then, even a slow phone has opened the show's room, which has its own subscription to the auction. */
const LONGEST_START = 20_000;

/** Loads a show and its auction before the show's page opens, so that the page needn't wait for them. */
export const followShowAhead = async (urlCode: string) => {
  // The server refuses some shows to visitors, so wait until the user is known.
  await firstValueFrom(currentUserId$);
  const show = await getShow(appWideHolder, urlCode);
  if (show?.type !== 'liveShow') return;
  currentAuction$(show.liveStream.id)
    .pipe(takeUntil(timer(LONGEST_START)))
    .subscribe({ error: onErrorIgnore });
};
