import { distinctUntilChanged, exhaustMap, map, shareReplay, timer } from 'rxjs';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import { cloud, snapshotsToDataArrayWithId } from '@/services/cloud';

interface LiveStreamState {
  isLive: boolean;
  activeViewer?: number;
  uniqViewer?: number;
}

const REFRESH = 120_000;
const audienceOf = ({ activeViewer, uniqViewer }: LiveStreamState) => activeViewer ?? uniqViewer ?? 0;

/** The ids of all live streams, the one with the most viewers first. Polled, as a listener would emit all the time. */
export const viewerOrder = timer(0, REFRESH).pipe(
  exhaustMap(() =>
    cloud.firestore().collection<LiveStreamState>('publicLiveStreamStates').where('isLive', '==', true).get(),
  ),
  map(({ docs }) =>
    snapshotsToDataArrayWithId(docs)
      .sort((a, b) => audienceOf(b) - audienceOf(a))
      .map(({ id }) => id),
  ),
  distinctUntilChanged<string[]>(isArrayEqual),
  shareReplay(1),
);
