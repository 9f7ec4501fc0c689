import { map } from 'rxjs';
import { collectionDataWithId } from '@/services/cloud';
import { publicLiveShowQuery } from './discoveryQueries';

/** The seller's live show, if everybody may watch it. */
export const sellerPublicActiveLiveShow$ = (uid: string) =>
  collectionDataWithId(publicLiveShowQuery().where('primary.userId', '==', uid).limit(1)).pipe(
    map(([stream]) => stream),
  );
