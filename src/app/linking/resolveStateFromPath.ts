import { config } from '@/services/environment';
import {
  BecomeASellerPathResolver,
  DefaultPathResolver,
  DiscoveryPathResolver,
  KesClipV1PathResolver,
  MePathResolver,
  type PathOptions,
  type PathResolverContext,
  ReviewPathResolver,
  SettingsPathResolver,
  ShowcasePathResolver,
  StoreFrontPathResolver,
  UserProfilePathResolver,
  UserTabPathResolver,
} from './pathResolvers';

/** The first resolver that returns a state wins. */
const resolvers = [
  BecomeASellerPathResolver,
  DiscoveryPathResolver,
  UserProfilePathResolver,
  ShowcasePathResolver,
  ReviewPathResolver,
  KesClipV1PathResolver,
  StoreFrontPathResolver,
  MePathResolver,
  UserTabPathResolver,
  SettingsPathResolver,
  DefaultPathResolver,
];

export const resolveStateFromPath = (originalPath: string, options: PathOptions) => {
  // Links of the app's own scheme come without the first slash.
  const url = new URL(config.url + originalPath.replace(/^\/*/, '/'));
  // Some messengers include the punctuation after a link in the URL. Only a user name can end with a full stop.
  const path = url.pathname.replace(/^(\/(?:(?!@|%40).*[^.,:;!')]|[^,:;!')]+)).*/, '$1');
  const context: PathResolverContext = {
    originalPath,
    url,
    params: url.searchParams,
    path,
    urlPath: path.replace(/^\/+/, ''),
    options,
  };
  for (const Resolver of resolvers) {
    const state = new Resolver(context).resolveStateFromPath();
    if (state) return state;
  }
  return undefined;
};
