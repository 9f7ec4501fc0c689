import type { LinkingOptions } from '@react-navigation/native';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import { config } from '@/services/environment';
import { getDeepLinkUrlFromState } from '@/services/linking/getDeepLinkUrlFromState';
import { linkingConfig } from '@/services/linking/linkingConfig';
import { getStateFromPath } from './getStateFromPath';
import { resolveInitialUrl, subscribe } from './incomingUrls';

type PublicRoute = Exclude<RouteName, `_${string}`>;

/** Maps URLs (the browser's, deep links, links in notifications) to pages of the root stack, and back. */
export const linking: LinkingOptions<RootStackParamList> = {
  prefixes: [config.url, `${config.scheme}://`],
  config: linkingConfig satisfies { screens: Record<PublicRoute, unknown> },
  getInitialURL: resolveInitialUrl,
  getStateFromPath: (path) => getStateFromPath(path, linkingConfig),
  getPathFromState: getDeepLinkUrlFromState,
  subscribe,
};
