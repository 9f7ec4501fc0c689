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
  const context: PathResolverContext = {
    originalPath,
    url,
    params: url.searchParams,
    path: url.pathname,
    urlPath: url.pathname.replace(/^\/+/, ''),
    options,
  };
  for (const Resolver of resolvers) {
    const state = new Resolver(context).resolveStateFromPath();
    if (state) return state;
  }
  return undefined;
};
