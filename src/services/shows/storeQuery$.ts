import { defer } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { storeDoc } from './showDocuments';

export const storeQuery$ = memorize((storeId: string) => defer(() => docDataWithId(storeDoc(storeId))));
