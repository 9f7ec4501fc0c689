import { ErrorReasons } from '@/api/errors';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { testId } from '@/domain/basics/testId';
import { useEnterShow } from '@/flows/showGates/useEnterShow';
import { errorMessage } from '@/services/errors/errorMessage';
import { findErrorInfo } from '@/services/errors/findErrorInfo';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { patreonReturnAddress } from '@/services/signIn/patreonReturnAddress';
import { MembersIcon } from './icons';
import type { PatreonParamList } from './PatreonParamList';
import { PatreonStep } from './PatreonStep';
import { useLoginWithPatreon } from './useLoginWithPatreon';
import { usePatreonNavigation } from './usePatreonNavigation';

const useJoinWithCode = (liveStreamId: string) => {
  const navigation = usePatreonNavigation();
  const enterShow = useEnterShow(liveStreamId);
  const { livestreamsService } = useServiceFactory();
  return useOnPromise(
    async (oauthCode: string) => {
      const joinRequest = { patreon: { oauthCode, redirectUri: patreonReturnAddress() } };
      await livestreamsService.liveStreamApiControllerJoin({ liveStreamId, joinRequest });
      enterShow();
    },
    {
      onError: (error) => {
        const noMember = findErrorInfo(error, ErrorReasons.PATREON_SUBSCRIBER_NOT_EXIST);
        const userId = noMember?.metadata?.patreonIdentifier;
        if (userId) navigation.push('joinShow', { userId });
        else
          navigation.push('patreonError', {
            message: noMember ? 'No patreon identifier found' : errorMessage(error),
          });
      },
    },
  );
};

export const LoginPatreon = ({ liveStreamId }: PatreonParamList['loginPatreon']) => {
  const join = useJoinWithCode(liveStreamId);
  const login = useLoginWithPatreon(join.onPromise);
  return (
    <PatreonStep
      icon={<MembersIcon />}
      subtitle="This is a Patreon member only event, please sign in to continue."
      button="Log in with Patreon"
      loading={login.loading || join.loading}
      onPress={login.onPromise}
      testID={testId('log_patreon_button')}
    />
  );
};
