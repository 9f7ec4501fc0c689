import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { of, switchMap, take } from 'rxjs';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { usePersistFn } from '@/services/async/usePersistFn';
import { collectionDataWithIdWithoutCache } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isHomeCoveredSoon } from '@/services/linking/initialUrlState';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { sellerLatestLiveStreamQuery } from '@/services/shows/sellerLiveStreamObservable';
import { askToResumeStream } from './askToResumeStream';

/** The signed-in user's show that is still on air, or else one that was prepared and never started. */
const runningStreams$ = skipForUnauthenticatedUsers((uid) => {
  const latest = sellerLatestLiveStreamQuery(uid);
  const begun = latest.where('primary.status.initialized', '==', true);
  return collectionDataWithIdWithoutCache(begun).pipe(
    take(1),
    switchMap((streams) =>
      streams.length ? of(streams) : collectionDataWithIdWithoutCache(latest).pipe(take(1)),
    ),
  );
}, []);

/**
 * Ids of the streams that the host was already asked about. Outside the component, so that a remount doesn't ask again.
 */
const askedStreams = new Set<string>();

/** Asks a host whether to resume an unfinished show, unless another page is in front. */
export const ResumeLiveStreamAlert = () => {
  const navigation = useNavigation();
  const openShow = useCommonAPI().useOpenShow();
  const { livestreamsService } = useServiceFactory();

  const ask = usePersistFn((stream: LiveStream) => {
    const { id: liveStreamId } = stream;
    if (askedStreams.has(liveStreamId)) return;
    askedStreams.add(liveStreamId);
    const finish = () =>
      livestreamsService.liveStreamApiControllerFinishLiveStream({ liveStreamId }).catch(onErrorAlert);
    askToResumeStream(stream.title, {
      resume: () => openShow(CurrentShow.LiveShow.create(stream)),
      remove: () => withConfirmation(finish),
    });
  });
  useEffect(() => {
    const following = runningStreams$.subscribe({
      next: ([stream]) => {
        if (stream && navigation.isFocused() && !isHomeCoveredSoon()) ask(stream);
      },
      error: onErrorIgnore,
    });
    return () => following.unsubscribe();
  }, [navigation, ask]);
  return null;
};
