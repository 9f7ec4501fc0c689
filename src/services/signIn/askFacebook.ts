import { appEnvironment } from '@/services/environment';
import { askProvider } from './askProvider';
import { signInReturnPage } from './signInReturnAddress';

/** Opens Facebook's login. Resolves to the access token, or to undefined if the user cancels. */
export const askFacebook = async (permissions: string[]) => {
  const { facebookAppId } = appEnvironment;
  const answer = await askProvider(
    {
      id: 'facebook.com',
      page: 'https://www.facebook.com/v21.0/dialog/oauth',
      clientId: facebookAppId,
      redirectUrl: facebookAppId && signInReturnPage(),
    },
    { response_type: 'token', scope: permissions.join(',') },
  );
  return answer?.get('access_token');
};
