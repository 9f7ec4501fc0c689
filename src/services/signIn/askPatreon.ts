import { appEnvironment, localBackendUrl } from '@/services/environment';
import { askProvider } from './askProvider';
import { patreonReturnAddress } from './patreonReturnAddress';

const { patreonUrl, patreonClientId } = appEnvironment;

/** Patreon's own login. Gives the code that the backend asks with; nothing when the person backs out. */
export const askPatreon = async () => {
  const answer = await askProvider(
    {
      id: 'patreon',
      page: `${patreonUrl}/oauth2/authorize`,
      clientId: patreonClientId,
      redirectUrl: patreonReturnAddress(),
    },
    { response_type: 'code', scope: 'identity identity.memberships campaigns campaigns.members' },
  );
  return answer?.get('code');
};

/** Where people become members of a creator's page. */
export const patreonPageOf = (creator: string) =>
  `${patreonClientId || !localBackendUrl ? patreonUrl : `${localBackendUrl}/sign-in/patreon`}/join/${encodeURIComponent(creator)}`;
