import { Linking } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { authenticationRequired$ } from '@/appComponents/onboarding/authenticationRequired$';
import { tryCaptureCampaignId } from '@/services/campaigns/tryCaptureCampaignId';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isWeb } from '@/services/environment';
import { updateInitialUrl } from '@/services/linking/initialUrlState';
import { isForPage } from '@/services/linking/isForPage';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';
import { currentUserId } from '@/services/session/currentUserId';
import { isRestartedAtRest } from '@/services/updates/restartAtRest';

const debug = makeDebug('navigation:linking', isDebugEnabled('navigation'));

/** Whether a link must wait until the user has signed in. The home page then opens it. */
const isHeldBack = async () =>
  !currentUserId() && (await firstValueFrom(authenticationRequired$).catch(() => !isWeb));

export const resolveInitialUrl = async () => {
  const found = await Linking.getInitialURL();
  const isOver = found && !isWeb && (!isForPage(found) || (await isRestartedAtRest()));
  const launchUrl = isOver ? null : found;
  tryCaptureCampaignId(launchUrl);
  const mustWait = launchUrl && (await isHeldBack());
  if (mustWait) updateInitialUrl(launchUrl);
  const url = mustWait ? '/login' : launchUrl;
  debug('resolved initial url: %s', withoutSignInSecrets(url ?? ''));
  return url;
};

export const subscribe = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', async ({ url }) => {
    if (!isForPage(url)) return;
    debug('url changed: %s', withoutSignInSecrets(url));
    tryCaptureCampaignId(url);
    if (await isHeldBack()) updateInitialUrl(url);
    else listener(url);
  });
  return () => subscription.remove();
};
