import { defer, shareReplay } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { eventShowQuery } from './showDocuments';

export const showEvent$ = memorize((eventId: string) =>
  defer(() => docDataWithId(eventShowQuery(eventId))).pipe(shareReplay(1)),
);
