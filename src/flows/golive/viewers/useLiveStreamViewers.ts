/*
 * Turns a source's query for one live show into paginated rows. Each snapshot is filtered on the
 * device, so there can be fewer rows than documents.
 */
import { useMemo } from 'react';
import { map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { isFoundBy } from '@/domain/basics/isFoundBy';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { createObservableQuery, type Query, snapshotToDataWithId } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Documents of a live show, each about one viewer. */
export interface ViewerSource<Row> {
  query: (liveStreamId: string) => Query<Row>;
  /**
   * A row's own id need not be the viewer's, as with call records, so people are compared through
   * this profile.
   */
  viewerOf: (row: Row) => Profile;
}

/** The rows of viewers whose name matches the search, without the show's seller and the signed-in user. */
export const useLiveStreamViewers = <Row extends { id: string }>(
  source: ViewerSource<Row>,
  liveStreamId: string,
  searched: string,
  filter?: (viewer: Profile) => boolean,
) => {
  const me = useCurrentUserId();
  // Without a known seller this is undefined, and the comparison below excludes nobody.
  const sellerId = showInfo(useCurrentShow()).seller?.id;
  // Everything the filter reads must be listed as a dependency, or rows would be matched against
  // old values. Each change of the search text therefore makes a new query.
  const query = useMemo(
    () =>
      createObservableQuery(
        source.query(liveStreamId),
        map(({ docs }) =>
          docs.map(snapshotToDataWithId).filter((row) => {
            // A missing `filter` counts as true through `??`, while a returned false still
            // excludes the viewer.
            const viewer = source.viewerOf(row);
            return (
              viewer.id !== me &&
              viewer.id !== sellerId &&
              (filter?.(viewer) ?? true) &&
              isFoundBy(searched, fullDisplayName(viewer))
            );
          }),
        ),
      ),
    [source, liveStreamId, searched, filter, me, sellerId],
  );
  return usePagination(query);
};
