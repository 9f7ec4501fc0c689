import { findFocusedRoute, getStateFromPath, type PathConfigMap } from '@react-navigation/native';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import type { RootStackParamList } from '@/components/navigation/routes';
import type { screens } from '@/services/linking/screens';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';

export interface PathOptions {
  /** Stands below every other page. */
  initialRouteName?: string;
  screens: typeof screens;
}
type Screens = PathConfigMap<RootStackParamList>;

export interface PathResolverContext {
  originalPath: string;
  url: URL;
  params: URLSearchParams;
  /** As in the address, percent-encoded. */
  path: string;
  /** The same without its leading slashes. */
  urlPath: string;
  options: PathOptions;
}

const match = ({ path, url, options }: PathResolverContext, screens: Screens) => {
  const address = path + url.search;
  const state = getStateFromPath(address, { initialRouteName: options.initialRouteName, screens });
  const page = state && findFocusedRoute(state);
  // The container would write this path back into the address bar.
  if (page) page.path = withoutSignInSecrets(address);
  return state;
};

/** Answers with the pages that an address of its family may open; for other addresses with nothing. */
const resolverOf = (pagesFor: (context: PathResolverContext) => Screens | undefined) =>
  class {
    constructor(readonly context: PathResolverContext) {}
    resolveStateFromPath() {
      const pages = pagesFor(this.context);
      return pages && match(this.context, pages);
    }
  };

const beginsWith = ({ urlPath }: PathResolverContext, segment: string) => urlPath.split('/')[0] === segment;

const familyOf = (segment: string, pagesOf: (screens: PathOptions['screens']) => Screens) =>
  resolverOf((context) => (beginsWith(context, segment) ? pagesOf(context.options.screens) : undefined));

/** On phones the person's own page is a tab of the home page, elsewhere a page over it. */
const ownPageOf = (name: 'storefront' | 'me') =>
  familyOf(name, (screens) => {
    const user = { path: `:alias(${name})`, screens: screens[name].screens };
    return isMobileLayout() ? { home: { screens: { user } } } : { [name]: screens[name] };
  });

export const BecomeASellerPathResolver = familyOf('become-a-seller', ({ becomeASeller }) => ({
  becomeASeller,
}));
export const DiscoveryPathResolver = familyOf('discovery', ({ home, categoryDiscovery, discoveryEvent }) => ({
  home,
  categoryDiscovery,
  discoveryEvent,
}));
export const UserProfilePathResolver = resolverOf(({ urlPath, options }) =>
  /^(@|%40)./.test(urlPath) ? { userProfile: options.screens.userProfile } : undefined,
);
/** One word that is no page of the app is the code of a show, a seller or an event. */
export const ShowcasePathResolver = resolverOf((context) => {
  const { showcase, sellerProfile, userProfile, ...pages } = context.options.screens;
  return /^[^/]+\/?$/.test(context.urlPath) && !match(context, pages) ? { showcase } : undefined;
});
export const ReviewPathResolver = familyOf('review', ({ review }) => ({ review }));
export const KesClipV1PathResolver = familyOf('kesclip_v1', ({ kesclip_v1 }) => ({ kesclip_v1 }));
export const StoreFrontPathResolver = ownPageOf('storefront');
export const MePathResolver = ownPageOf('me');
/** Wide layouts open the tab's page over the home page. */
export const UserTabPathResolver = resolverOf((context) =>
  beginsWith(context, 'user') && !isMobileLayout()
    ? { me: { ...context.options.screens.me, path: 'user' } }
    : undefined,
);
export const SettingsPathResolver = familyOf('settings', ({ settings }) => ({ settings }));
export const DefaultPathResolver = resolverOf(({ options }) => options.screens);
