import { appEnvironment, localBackendUrl } from '@/services/environment';
import { askProvider } from './askProvider';
import { patreonReturnAddress } from './patreonReturnAddress';

const { patreonUrl, patreonClientId } = appEnvironment;

/** Opens Patreon's login. Resolves to the code that the backend needs for a token; undefined if the user cancels. */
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

/** The URL of the page on which people become members of a creator. */
export const patreonPageOf = (creator: string) =>
  `${patreonClientId || !localBackendUrl ? patreonUrl : `${localBackendUrl}/sign-in/patreon`}/join/${encodeURIComponent(creator)}`;
