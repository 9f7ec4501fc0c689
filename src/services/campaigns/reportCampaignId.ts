import { makeDebug } from '@/services/debug';
import { services } from '@/services/registry/services';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { currentUserId } from '@/services/session/currentUserId';

const debug = makeDebug('campaign');

/** What each user's links have done in this run of the app. */
const executedLinks = new Map<string, Set<string>>();

const linksOf = (uid: string) => {
  const links = executedLinks.get(uid) ?? new Set<string>();
  executedLinks.set(uid, links);
  return links;
};

/** Does for the signed-in user what the link promises, once. Nobody waits for it. */
export const reportCampaignId = (linkId: string) => {
  const uid = currentUserId();
  if (!uid) return debug('User is not logged in, execution of link deferred');
  const executed = linksOf(uid);
  if (executed.has(linkId)) return debug('campaign link %s already executed, skipped', linkId);
  executed.add(linkId);
  services.linkService
    .linksApiControllerExecuteAction({ linkId, executeActionRequest: { userAgent: getUserAgent() } })
    .catch((failure: unknown) => {
      executed.delete(linkId);
      debug.error('failed to execute link action: %s', failure);
    });
};
