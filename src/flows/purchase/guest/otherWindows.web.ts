import { filter, firstValueFrom, fromEvent, map, race, timer } from 'rxjs';
import type * as Native from './otherWindows';

/** In ms. The timeout for an answer, which a closed or suspended window never sends. */
const TIMEOUT = 1000;

const openChannel = () => {
  try {
    return new BroadcastChannel('live.kestrix.guest');
  } catch {
    // Firefox throws here when storage is blocked. Other windows then don't share the sign-in, so a dummy channel that
    // nobody listens to will do.
    return new MessageChannel().port1;
  }
};
const windows = openChannel();
const messages$ = fromEvent<MessageEvent<'isAnyoneBuying' | 'iAm'>>(windows, 'message').pipe(
  map(({ data }) => data),
);

export const answerOtherWindows: typeof Native.answerOtherWindows = (isBuying) =>
  messages$.subscribe((message) => {
    if (message === 'isAnyoneBuying' && isBuying()) windows.postMessage('iAm');
  });

export const isBuyingElsewhere: typeof Native.isBuyingElsewhere = () => {
  const answer$ = messages$.pipe(
    filter((message) => message === 'iAm'),
    map(() => true),
  );
  const answer = firstValueFrom(race(answer$, timer(TIMEOUT).pipe(map(() => false))));
  windows.postMessage('isAnyoneBuying');
  return answer;
};
