// First: it removes sign-in secrets from the URL.
import '@/app/linking/launchSecrets';
import { resolveStateFromPath } from '@/app/linking/resolveStateFromPath';
import { pages } from '@/app/routes/pages';
import { loadAhead } from '@/components/navigation/lazy';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import { loadMainTabs } from '@/flows/main/loadMainTabs';
import { openCloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { flagClient } from '@/services/flags/flagClient';
import { linkingConfig } from '@/services/linking/linkingConfig';

/** Loads the show of the URL, and its auction, while the app is still starting. */
const loadShow = async ({ urlCode }: RootStackParamList['showcase']) => {
  const [{ followShowAhead }] = await Promise.all([
    import('@/flows/showcase/page/followShowAhead'),
    openCloud(),
  ]);
  await followShowAhead(urlCode);
};

const { name, params } = resolveStateFromPath(location.pathname, linkingConfig)?.routes.at(-1) ?? {};

const loadPages = () => {
  // A show opens before the main tabs beneath it are rendered, so those can load later.
  if (name === 'showcase')
    return [loadAhead(pages[name]), loadShow(params as RootStackParamList['showcase'])];
  // Don't use `loadAhead` for the page itself: the page would then render immediately. React Navigation would store the
  // state of a navigator inside it only at the first change, and a page that mounts again before that would lose its
  // place.
  return [loadAhead(loadMainTabs), pages[name as RouteName]?.()];
};

// The app asks for all of this again, and then handles the failures.
for (const request of [openCloud(), flagClient.open(), ...loadPages()]) request?.catch(onErrorIgnore);
