import { combineLatest, filter, firstValueFrom, skipWhile, takeUntil } from 'rxjs';
import { makeDebug } from '@/services/debug';
import { services } from '@/services/registry/services';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { isRefusal } from '@/services/rest/isRefusal';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { onLogout } from '@/services/session/onLogout';
import { asksForInviteCode$ } from './asksForInviteCode$';
import { forgetCampaignId } from './forgetCampaignId';
import { savedCampaignId$ } from './savedCampaignId$';
import { signedUpUserId$ } from './signedUpUserId$';

const debug = makeDebug('campaign');

/** What each user's links do in this run of the app. */
const executions = new Map<string, Promise<boolean>>();

/** Links that somebody with a profile has come by: they wait for nobody else. */
const taken = new Set<string>();

/** The app itself signs out who has left the sign-up halfway: their link still waits for somebody to sign up. */
onLogout(() => {
  const linkId = savedCampaignId$.value;
  if (linkId && taken.has(linkId)) forgetCampaignId(linkId);
});

/** An invitation counts only for somebody with a profile, and after any invite code. False when the user leaves. */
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
  await services.linkService.linksApiControllerExecuteAction({
    linkId,
    executeActionRequest: { userAgent: getUserAgent() },
  });
  return true;
};

/**
 * Does for the signed-in user what the link promises, once, and not before they have signed up. True when nothing is left
 * to do.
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
    // A link that the server does not know, or not any more, would be asked for at every start.
    return isRefusal(failure);
  });
  executions.set(name, execution);
  const isDone = await execution;
  if (!isDone) executions.delete(name);
  return isDone;
};
