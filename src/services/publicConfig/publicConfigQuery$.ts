import { defer, map } from 'rxjs';
import { cloud, docQuery } from '@/services/cloud';
import { shareReplayWithDelay } from '@/services/observables/shareReplayWithDelay';
import type { PublicConfig } from './PublicConfig';

export const publicConfigQuery$ = defer(() =>
  docQuery(cloud.firestore().doc<PublicConfig>('config/public_config')),
).pipe(
  map((snapshot): PublicConfig => snapshot.data() ?? {}),
  shareReplayWithDelay({ bufferSize: 1 }, 100_000),
);
