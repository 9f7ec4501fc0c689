import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { APIErrorWrapper } from '@/api/errors';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { services } from '@/services/registry/services';
import { runLogoutSteps } from '@/services/session/onLogout';
import { asksForInviteCode$ } from './asksForInviteCode$';
import { getSavedShareLinkId } from './getSavedShareLinkId';
import { reportCampaignId } from './reportCampaignId';
import { savedCampaignId$ } from './savedCampaignId$';
import { tryCaptureCampaignId } from './tryCaptureCampaignId';
import { utmParameters$ } from './utmParameters$';

const hub = createHub();
const client = provideCloud(openClient(hub));
const execute = jest.spyOn(services.linkService, 'linksApiControllerExecuteAction');

test('a campaign link stays on the device until its user has signed up, and is then reported once', async () => {
  execute.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  tryCaptureCampaignId('https://shop.example/?c=LINK1&tab=shop#c=other');
  for (const without of [null, '', '/discovery', '/?c=', '/?c=a&c=b']) tryCaptureCampaignId(without);
  expect(await getSavedShareLinkId()).toBe('LINK1');
  expect(await reportCampaignId('LINK1')).toBe(false);

  const signIn = (uid: string) => client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  await signIn('bo');
  const givenUp = reportCampaignId('LINK1');
  await signIn('ann');
  expect(await givenUp).toBe(false);
  runLogoutSteps();
  expect(await getSavedShareLinkId()).toBe('LINK1');

  const reported = reportCampaignId('LINK1');
  hub.documents.set('profiles/ann', { userType: 'guest' });
  await sleep(10);
  expect(execute).not.toHaveBeenCalled();
  asksForInviteCode$.next(true);
  hub.documents.set('profiles/ann', { userType: 'normal' });
  await sleep(10);
  expect(execute).not.toHaveBeenCalled();
  asksForInviteCode$.next(false);
  expect(await reported).toBe(false);
  expect(await Promise.all([reportCampaignId('LINK1'), reportCampaignId('LINK1')])).toEqual([true, true]);
  expect(await reportCampaignId('LINK1')).toBe(true);
  expect(execute).toHaveBeenCalledTimes(2);
  expect(execute).toHaveBeenLastCalledWith({
    linkId: 'LINK1',
    executeActionRequest: { userAgent: expect.stringContaining('Kestrix/') },
  });
  runLogoutSteps();
  expect(await getSavedShareLinkId()).toBeNull();
});

test.each([
  ['which the server does not know', new APIErrorWrapper('NOT_FOUND', 'Unknown link'), true],
  ['whose report did not arrive', new Error('offline'), false],
])('a campaign link %s is not kept for the next user of the device', async (name, failure, isDone) => {
  execute.mockRejectedValueOnce(failure);
  savedCampaignId$.next(name);
  expect(await reportCampaignId(name)).toBe(isDone);
  runLogoutSteps();
  expect(await getSavedShareLinkId()).toBeNull();
});

test('the saved UTM parameters are replaced only by a URL that names a campaign', () => {
  tryCaptureCampaignId('/?utm_campaign=spring&utm_source=letter&utm_term=a&utm_term=b&ref=x');
  tryCaptureCampaignId('/?utm_source=elsewhere');
  expect(utmParameters$.value).toEqual({ utm_campaign: 'spring', utm_source: 'letter' });
});
