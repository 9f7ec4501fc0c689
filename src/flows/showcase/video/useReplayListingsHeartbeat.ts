import { useEffect } from 'react';
import { catchError, defer, EMPTY, switchMap, timer } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const debug = makeDebug('showcase');

const INTERVAL = 300_000;

/** Keeps the products of a replay on offer while somebody watches it. */
export const useReplayListingsHeartbeat = () => {
  const { livestreamsService } = useServiceFactory();
  const show = useCurrentShow();
  const liveStreamId = show.type === 'replay' ? show.liveStream.id : undefined;
  useEffect(() => {
    if (!liveStreamId) return;
    const beat = defer(() =>
      livestreamsService.liveStreamApiControllerReplayLiveStreamHeartBeat({ liveStreamId }),
    );
    const beating = timer(0, INTERVAL)
      .pipe(
        switchMap(() =>
          beat.pipe(
            catchError((failure) => {
              captureException(failure);
              return EMPTY;
            }),
          ),
        ),
      )
      .subscribe(() => debug('replay listings heartbeat sent successful'));
    return () => beating.unsubscribe();
  }, [liveStreamId, livestreamsService]);
};
