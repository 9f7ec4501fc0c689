import { defer, map } from 'rxjs';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { cloud, collectionDataWithId } from '@/services/cloud';

/** Everybody who is on air, practice shows apart. */
export const liveShows$ = defer(() =>
  collectionDataWithId(
    cloud
      .firestore()
      .collection<LiveStream>('liveStreams')
      .where('primary.status.finished', '==', false)
      .where('primary.status.aborted', '==', false),
  ),
).pipe(
  map((streams) =>
    streams
      .filter(({ permission, primary }) => permission !== ShowPermission.None && primary.status?.initialized)
      .map(CurrentShow.LiveShow.create),
  ),
);
