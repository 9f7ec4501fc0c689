import { defer, map } from 'rxjs';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { cloud, docQuery } from '@/services/cloud';
import { shareReplayWithDelay } from '@/services/observables/shareReplayWithDelay';

export const publicConfigQuery$ = defer(() =>
  docQuery(cloud.firestore().doc<PublicConfig>('config/public_config')),
).pipe(
  map((snapshot): PublicConfig => snapshot.data() ?? {}),
  shareReplayWithDelay({ bufferSize: 1 }, 100_000),
);
