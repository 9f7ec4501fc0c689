import { appEnvironment, localBackendUrl } from '@/services/environment';
import { openProviderPage } from './openProviderPage';
import { patreonReturnAddress } from './patreonReturnAddress';

const { patreonUrl, patreonClientId } = appEnvironment;

/** Opens Patreon's login. Resolves to the code that the backend needs for a token; undefined if the user cancels. */
export const openPatreonSignIn = async () => {
  const result = await openProviderPage(
    {
      id: 'patreon',
      page: `${patreonUrl}/oauth2/authorize`,
      clientId: patreonClientId,
      redirectUrl: patreonReturnAddress(),
    },
    { response_type: 'code', scope: 'identity identity.memberships campaigns campaigns.members' },
  );
  return result?.get('code');
};

/** The URL of the page on which people become members of a creator. */
export const patreonPageOf = (creator: string) =>
  `${patreonClientId || !localBackendUrl ? patreonUrl : `${localBackendUrl}/sign-in/patreon`}/join/${encodeURIComponent(creator)}`;
