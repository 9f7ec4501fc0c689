import { defer, distinctUntilChanged, map, of, shareReplay } from 'rxjs';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { isWeb } from '@/services/environment';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';

const letsEverybodyIn = safeMarkDevFlag(false);

/** Browsers may look around without an account. On phones the operators decide. */
export const authenticationRequired$ =
  isWeb || letsEverybodyIn
    ? of(false)
    : defer(() => publicConfigQuery$).pipe(
        map(({ auth }) => auth?.required_for_mobile !== false),
        distinctUntilChanged(),
        shareReplay(1),
      );
