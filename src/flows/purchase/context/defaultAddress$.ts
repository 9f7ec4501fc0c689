import { map } from 'rxjs';
import { memorize } from '@/services/observables/memorize';
import { privateProfile$ } from '@/services/profiles/privateProfile$';

export const defaultAddress$ = memorize((uid: string) =>
  privateProfile$(uid).pipe(map((profile) => profile?.defaultAddress ?? undefined)),
);
