import { usePersistFn } from '@/services/async/usePersistFn';
import type { Credential } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { loginWithPhone } from './loginWithPhone';

const debug = makeDebug('onboarding:phone');

export type PhoneConfirmation = Awaited<ReturnType<typeof loginWithPhone>>;

/** Kept for a retry: a code can be used only once, and a request after the sign-in may fail. */
const credentials = new WeakMap<PhoneConfirmation, Credential>();

/** Signs in with the code from the text message, and merges the user's previous account, if any, into this one. */
export const useVerifyPhoneNumber = () => {
  const { userService } = useServiceFactory();
  const confirm = usePersistFn(
    async (
      confirmation: PhoneConfirmation,
      previousCredential: Credential | undefined,
      mergeToken: string | undefined,
      code: string,
    ) => {
      debug('confirm phone number');
      const credential = credentials.get(confirmation) ?? (await confirmation.confirm(code));
      credentials.set(confirmation, credential);
      const userId = credential.user.uid;
      debug('phone number confirmed, uid: %s', userId);
      if (mergeToken && previousCredential) {
        debug('merge %s into %s', previousCredential.user.uid, userId);
        await userService.userApiControllerMergeAccount({ userId, mergeAccountDto: { token: mergeToken } });
        debug('merged');
      }
      return { credential };
    },
  );
  return { confirm };
};
