import { combineLatest, filter, firstValueFrom, skipWhile, takeUntil } from 'rxjs';
import { makeDebug } from '@/services/debug';
import { services } from '@/services/registry/services';
import { isRefusal } from '@/services/rest/isRefusal';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { onLogout } from '@/services/session/onLogout';
import { asksForInviteCode$ } from './asksForInviteCode$';
import { forgetCampaignId } from './forgetCampaignId';
import { savedCampaignId$ } from './savedCampaignId$';
import { signedUpUserId$ } from './signedUpUserId$';

const debug = makeDebug('campaign');

/** The executions since the app's start, by user and link, so that none is repeated. */
const executions = new Map<string, Promise<boolean>>();

/** Links that a signed-up user has used. Signing out removes such a link from `savedCampaignId$`. */
const taken = new Set<string>();

/** Only forget a link that was used. The app also signs out users who abandon the sign-up, and must keep their link. */
onLogout(() => {
  const linkId = savedCampaignId$.value;
  if (linkId && taken.has(linkId)) forgetCampaignId(linkId);
});

/** Resolves to true once the user has a profile and is past the invite code, or to false if they sign out before. */
const hasSignedUp = (uid: string) => {
  const isMe = (id: string | undefined) => id === uid;
  const left$ = currentUserId$.pipe(
    skipWhile((id) => !isMe(id)),
    skipWhile(isMe),
  );
  const profile$ = combineLatest([signedUpUserId$, asksForInviteCode$]).pipe(
    filter(([id, isAsked]) => isMe(id) && !isAsked),
    takeUntil(left$),
  );
  return firstValueFrom(profile$, { defaultValue: undefined }).then(Boolean);
};

const execute = async (uid: string, linkId: string) => {
  if (!(await hasSignedUp(uid))) return false;
  taken.add(linkId);
  const { getUserAgent } = await import('@/services/rest/getUserAgent');
  await services.linkService.linksApiControllerExecuteAction({
    linkId,
    executeActionRequest: { userAgent: getUserAgent() },
  });
  return true;
};

/**
 * Executes the campaign link for the signed-in user, once, as soon as they have signed up. Resolves to true if the link
 * needs no further attempt, because it was executed or the server refused it.
 */
export const reportCampaignId = async (linkId: string): Promise<boolean> => {
  const uid = currentUserId();
  if (!uid) {
    debug('User is not logged in, execution of link deferred');
    return false;
  }
  const name = `${uid}/${linkId}`;
  const known = executions.get(name);
  if (known) {
    debug('campaign link %s already executed, skipped', linkId);
    return known;
  }
  const execution = execute(uid, linkId).catch((failure: unknown) => {
    debug.error('failed to execute link action: %s', failure);
    // A refused link needs no further attempt: an unknown or expired one would otherwise be retried at every start.
    return isRefusal(failure);
  });
  executions.set(name, execution);
  const isDone = await execution;
  if (!isDone) executions.delete(name);
  return isDone;
};
