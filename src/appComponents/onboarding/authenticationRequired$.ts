import { defer, distinctUntilChanged, map, of, shareReplay } from 'rxjs';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { isWeb } from '@/services/environment';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';

const letsEverybodyIn = safeMarkDevFlag(false);

/** Whether users must sign in to use the app. Never in browsers; in the phone app, the public config decides. */
export const authenticationRequired$ =
  isWeb || letsEverybodyIn
    ? of(false)
    : defer(() => publicConfigQuery$).pipe(
        map(({ auth }) => auth?.required_for_mobile !== false),
        distinctUntilChanged(),
        shareReplay(1),
      );
