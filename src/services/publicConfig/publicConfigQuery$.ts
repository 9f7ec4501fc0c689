import { defer, map } from 'rxjs';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { cloud, docQueryWithoutWaiting } from '@/services/cloud';
import { shareReplayWithDelay } from '@/services/observables/shareReplayWithDelay';

/** Doesn't wait for a connection, because the phone app can't start without a config. */
export const publicConfigQuery$ = defer(() =>
  docQueryWithoutWaiting(cloud.firestore().doc<PublicConfig>('config/public_config')),
).pipe(
  map((snapshot): PublicConfig => snapshot.data() ?? {}),
  shareReplayWithDelay({ bufferSize: 1 }, 100_000),
);
