import { map } from 'rxjs';
import { collectionDataWithId } from '@/services/cloud';
import { publicLiveShowQuery } from './discoveryQueries';

/** What the seller has on air for everybody. */
export const sellerPublicActiveLiveShow$ = (uid: string) =>
  collectionDataWithId(publicLiveShowQuery().where('primary.userId', '==', uid).limit(1)).pipe(
    map(([stream]) => stream),
  );
