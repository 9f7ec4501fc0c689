import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { tryCaptureCampaignId } from '@/services/campaigns/tryCaptureCampaignId';
import { isWeb } from '@/services/environment';
import { getInitialPath, setInitialPath, setInitialState } from '@/services/linking/initialUrlState';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';
import { withLaunchSecrets } from './launchSecrets';
import type { PathOptions } from './pathResolvers';
import { resolveStateFromPath } from './resolveStateFromPath';

/**
 * In browsers with the phone layout, a link to a product or to one of these clips opens without the home page beneath
 * it.
 */
const standsAlone = (path: string) =>
  isWeb && isMobileLayout() && /^\/(shopifyClips|products\/|zqClips)/.test(path);

export const getStateFromPath = (path: string, options: PathOptions) => {
  const state = resolveStateFromPath(
    withLaunchSecrets(path),
    standsAlone(path) ? { screens: options.screens } : options,
  );
  if (!state || getInitialPath() !== undefined) return state;

  setInitialPath(withoutSignInSecrets(path));
  tryCaptureCampaignId(path);
  setInitialState(state);
  // A browser starts on the home page, which then opens the linked page over itself.
  return isWeb && state.routes.length > 1 ? resolveStateFromPath('/', options) : state;
};
