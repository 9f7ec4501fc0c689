import { findFocusedRoute, getStateFromPath, type PathConfigMap } from '@react-navigation/native';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import type { RootStackParamList } from '@/components/navigation/routes';
import type { screens } from '@/services/linking/screens';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';

export interface PathOptions {
  /** The route beneath every page that a URL opens. */
  initialRouteName?: string;
  screens: typeof screens;
}
type Screens = PathConfigMap<RootStackParamList>;

export interface PathResolverContext {
  originalPath: string;
  url: URL;
  params: URLSearchParams;
  /** The URL's path, still percent-encoded, without punctuation at its end. */
  path: string;
  /** The same without its leading slashes. */
  urlPath: string;
  options: PathOptions;
}

const match = ({ path, url, options }: PathResolverContext, screens: Screens) => {
  const address = path + url.search;
  const state = getStateFromPath(address, { initialRouteName: options.initialRouteName, screens });
  const page = state && findFocusedRoute(state);
  // The navigation container writes this path back into the address bar, so it must not contain secrets.
  if (page) page.path = withoutSignInSecrets(address);
  return state;
};

/** A resolver that tries only the pages from `pagesFor`. It doesn't handle the URL if that returns undefined. */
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

/** On phone layouts the user's own page is a tab of the home page; wide layouts open it over the home page. */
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
/** A single path segment that matches no page is the URL code of a show, a seller or an event. */
export const ShowcasePathResolver = resolverOf((context) => {
  const { showcase, sellerProfile, userProfile, ...pages } = context.options.screens;
  return /^[^/]+\/?$/.test(context.urlPath) && !match(context, pages) ? { showcase } : undefined;
});
export const ReviewPathResolver = familyOf('review', ({ review }) => ({ review }));
export const KesClipV1PathResolver = familyOf('kesclip_v1', ({ kesclip_v1 }) => ({ kesclip_v1 }));
export const StoreFrontPathResolver = ownPageOf('storefront');
export const MePathResolver = ownPageOf('me');
/** On wide layouts, "/user" isn't a tab of the home page but opens the `me` page over it. */
export const UserTabPathResolver = resolverOf((context) =>
  beginsWith(context, 'user') && !isMobileLayout()
    ? { me: { ...context.options.screens.me, path: 'user' } }
    : undefined,
);
export const SettingsPathResolver = familyOf('settings', ({ settings }) => ({ settings }));
export const DefaultPathResolver = resolverOf(({ options }) => options.screens);
