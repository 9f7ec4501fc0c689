import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { provideCloud } from '@/services/cloud';
import { config } from '@/services/environment';
import { getSessionId } from '@/services/identity/getSessionId';
import { sendPageView } from './sendAttribution';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

const hub = createHub();
const client = provideCloud(openClient(hub));
const partner = jest.spyOn(globalThis, 'fetch');
beforeEach(() => {
  partner.mockReset();
  config.zqEventTrackingEndpoint = 'https://partner.test/events';
});

/** Sends a page view and resolves to the `context` that reaches the partner. */
const view = (route: string) =>
  new Promise<Record<string, string>>((resolve) => {
    partner.mockImplementation(async (_, request) => {
      resolve(JSON.parse(String(request?.body)).context);
      return new Response();
    });
    sendPageView({ route, path: '/' });
  });

test('a signed-out visitor’s events share a session ID, and the next sign-in gets a new one', async () => {
  const first = await view('termsOfService');
  expect(first.kvr_session_id).toEqual(expect.any(String));
  expect(first).not.toHaveProperty('kvr_user_id');
  expect((await view('privacyPolicy')).kvr_session_id).toBe(first.kvr_session_id);

  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const { sessionId, newSession } = await getSessionId();
  expect(newSession).toBe(true);
  expect(sessionId).not.toBe(first.kvr_session_id);
  expect(await view('termsOfService')).toMatchObject({ kvr_user_id: 'ann', kvr_session_id: sessionId });
});

test('a build without the partner’s URL sends no events', async () => {
  config.zqEventTrackingEndpoint = '';
  sendPageView({ route: 'termsOfService', path: '/' });
  config.zqEventTrackingEndpoint = 'https://partner.test/events';
  expect(await view('privacyPolicy')).toMatchObject({ route: '/privacyPolicy' });
  expect(partner).toHaveBeenCalledTimes(1);
});
