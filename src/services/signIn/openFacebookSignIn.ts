import { appEnvironment } from '@/services/environment';
import { openProviderPage } from './openProviderPage';
import { signInReturnPage } from './signInReturnAddress';

/** Opens Facebook's login. Resolves to the access token, or to undefined if the user cancels. */
export const openFacebookSignIn = async (permissions: string[]) => {
  const { facebookAppId } = appEnvironment;
  const result = await openProviderPage(
    {
      id: 'facebook.com',
      page: 'https://www.facebook.com/v21.0/dialog/oauth',
      clientId: facebookAppId,
      redirectUrl: facebookAppId && signInReturnPage(),
    },
    { response_type: 'token', scope: permissions.join(',') },
  );
  return result?.get('access_token');
};
