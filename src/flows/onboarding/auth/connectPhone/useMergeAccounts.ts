import { useEffect, useRef } from 'react';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { connectPhoneInProgress } from './connectPhoneInProgress';
import type { PhoneConnection } from './PhoneNumberStep';

/** Merges the earlier account into the phone's account, as soon as the user is signed in to the latter. */
export const useMergeAccounts = (
  { previousUid, previousToken, displayName, email }: PhoneConnection,
  onComplete?: () => void,
) => {
  const { userService } = useServiceFactory();
  const userId = useCurrentUserId();
  const isSwitched = !!userId && userId !== previousUid;

  /**
   * True once the earlier account is merged. It no longer exists then, so a retry after a later failure must not merge
   * it again.
   */
  const isMerged = useRef(false);
  const { loading, onPromise: merge } = useOnPromise(async () => {
    const user = getCurrentUser();
    if (!user) return;
    if (!isMerged.current)
      await userService.userApiControllerMergeAccount({
        userId: user.uid,
        mergeAccountDto: { token: previousToken },
      });
    isMerged.current = true;
    await connectPhoneInProgress.end();
    if (!user.displayName && displayName) await user.updateProfile({ displayName });
    // Fails if another account has this e-mail address.
    if (!user.email && email) await user.updateEmail(email).catch(onErrorIgnore);
    onComplete?.();
  });
  useEffect(() => {
    if (isSwitched) void merge();
  }, [isSwitched, merge]);
  return { isSwitched, isMerging: loading, merge };
};
