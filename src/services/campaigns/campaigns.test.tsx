import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { renderHook } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { services } from '@/services/registry/services';
import { getSavedShareLinkId } from './getSavedShareLinkId';
import { tryCaptureCampaignId } from './tryCaptureCampaignId';
import { useCampaignRestoreFromLaunch } from './useCampaignRestoreFromLaunch';
import { utmParameters$ } from './utmParameters$';

const hub = createHub();
const client = provideCloud(openClient(hub));
const execute = jest.spyOn(services.linkService, 'linksApiControllerExecuteAction');

test('a link waits for a sign-in, then does its work once for this user', async () => {
  execute.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  tryCaptureCampaignId('https://shop.example/?c=LINK1&tab=shop#c=other');
  for (const without of [null, '', '/discovery', '/?c=', '/?c=a&c=b']) tryCaptureCampaignId(without);
  expect(await getSavedShareLinkId()).toBe('LINK1');
  renderHook(() => useCampaignRestoreFromLaunch());
  await sleep(0);
  expect(execute).not.toHaveBeenCalled();

  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  renderHook(() => useCampaignRestoreFromLaunch());
  await sleep(0);
  expect(await getSavedShareLinkId()).toBeNull();
  expect(execute).toHaveBeenCalledTimes(1);

  tryCaptureCampaignId('/?c=LINK1'); // the first attempt failed
  tryCaptureCampaignId('/?c=LINK1');
  await sleep(0);
  tryCaptureCampaignId('/?c=LINK1');
  expect(execute).toHaveBeenCalledTimes(2);
  expect(execute).toHaveBeenLastCalledWith({
    linkId: 'LINK1',
    executeActionRequest: { userAgent: expect.stringContaining('Kestrix/') },
  });
});

test('campaign parameters change only with a campaign', () => {
  tryCaptureCampaignId('/?utm_campaign=spring&utm_source=letter&utm_term=a&utm_term=b&ref=x');
  tryCaptureCampaignId('/?utm_source=elsewhere');
  expect(utmParameters$.value).toEqual({ utm_campaign: 'spring', utm_source: 'letter' });
});
