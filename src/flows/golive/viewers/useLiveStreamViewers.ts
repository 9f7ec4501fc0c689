import { useMemo } from 'react';
import { map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { createObservableQuery, snapshotToDataWithId } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { liveStreamDoc } from '@/services/shows/showDocuments';

/** Who watches a live show now and is called so; neither its seller nor whoever asks. */
export const useLiveStreamViewers = (liveStreamId: string, searched: string) => {
  const me = useCurrentUserId();
  const sellerId = showInfo(useCurrentShow()).seller?.id;
  const query = useMemo(
    () =>
      createObservableQuery(
        liveStreamDoc(liveStreamId).collection<Profile>('viewers').where('isWatching', '==', true),
        map(({ docs }) =>
          docs
            .map(snapshotToDataWithId)
            .filter(
              (viewer) =>
                viewer.id !== me &&
                viewer.id !== sellerId &&
                fullDisplayName(viewer).toLowerCase().includes(searched.toLowerCase()),
            ),
        ),
      ),
    [liveStreamId, searched, me, sellerId],
  );
  return usePagination(query);
};
