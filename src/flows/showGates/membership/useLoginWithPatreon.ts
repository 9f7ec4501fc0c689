import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { errorMessage } from '@/services/errors/errorMessage';
import { currentUserId } from '@/services/session/currentUserId';
import { openPatreonSignIn } from '@/services/signIn/openPatreonSignIn';
import { usePatreonNavigation } from './usePatreonNavigation';

/** Has the user sign in to the app and then at Patreon, and calls `onCode` with Patreon's code. */
export const useLoginWithPatreon = (onCode: (code: string) => void) => {
  const navigation = usePatreonNavigation();
  const presentLogin = usePresentLogin();
  return useOnPromise(
    async () => {
      if (!currentUserId()) await presentLogin();
      const code = await openPatreonSignIn();
      if (code) onCode(code);
    },
    { onError: (error) => navigation.push('patreonError', { message: errorMessage(error) }) },
  );
};
