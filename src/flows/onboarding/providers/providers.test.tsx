import * as mockCrypto from 'node:crypto';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createSignInPages } from '@backend/signIn/signInPages';
import { savedCampaignId$ } from '@/services/campaigns/savedCampaignId$';
import { provideCloud } from '@/services/cloud';
import { appEnvironment, config } from '@/services/environment';
import { loginWithFacebook } from './loginWithFacebook';
import { signInWithApple } from './signInWithApple';

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  digestStringAsync: async (kind: string, text: string) =>
    mockCrypto.createHash(kind).update(text).digest('hex'),
  randomUUID: () => mockCrypto.randomUUID(),
}));
jest.mock('@/services/environment', () => ({
  ...jest.requireActual('@/services/environment'),
  localBackendUrl: 'http://127.0.0.1:4800',
}));
const mockVisit = jest.fn();
jest.mock('@/services/signIn/openSignInWindow', () => ({
  openSignInWindow: (address: string) => mockVisit(address),
}));

const hub = createHub();
provideCloud(openClient(hub));
const signInPages = createSignInPages(hub.accounts.providerProofs);

/** Opens the provider's sign-in page, and presses the button of `person`, or "Cancel" if that is empty. */
const press = (person: string) => async (address: string) => {
  const providerId = new URL(address).pathname.replace('/sign-in/', '');
  const page = await (await signInPages(new Request(address), providerId)).text();
  expect(page).toContain(person ? `value="${person}"` : 'Cancel');
  const body = new URLSearchParams({ chosen: person });
  const answer = await signInPages(new Request(address, { method: 'POST', body }), providerId);
  return answer.headers.get('location') ?? undefined;
};

test('signing in again with the same Apple account returns the same user', async () => {
  savedCampaignId$.next('from-bo');
  const [onLoginBegin, onLoginEnd] = [jest.fn(), jest.fn()];
  mockVisit.mockImplementation(press('june.park'));
  const first = await signInWithApple({ onLoginBegin, onLoginEnd });
  expect(first).toMatchObject({ providerId: 'apple.com', scene: 'apple' });
  expect(first).not.toHaveProperty('linkId');
  expect(first?.credential).toMatchObject({
    user: { displayName: 'June Park', email: 'june.park@orchard.example' },
    additionalUserInfo: { isNewUser: true, providerId: 'apple.com' },
  });
  expect(onLoginBegin.mock.calls).toEqual([['apple.com']]);
  expect(onLoginEnd.mock.calls).toEqual([[first]]);
  const second = await signInWithApple();
  expect(second?.credential.user.uid).toBe(first?.credential.user.uid);
  expect(second?.credential.additionalUserInfo.isNewUser).toBe(false);
});

test('a Facebook sign-in returns the ID of the campaign link, and undefined if the user cancels', async () => {
  savedCampaignId$.next('from-bo');
  const [onLoginBegin, onLoginEnd] = [jest.fn(), jest.fn()];
  mockVisit.mockImplementation(press(''));
  expect(await loginWithFacebook({ onLoginBegin, onLoginEnd })).toBeUndefined();
  mockVisit.mockResolvedValue(undefined);
  expect(await loginWithFacebook({ onLoginBegin, onLoginEnd })).toBeUndefined();
  expect(onLoginBegin.mock.lastCall).toEqual(['facebook.com', 'from-bo']);
  expect(onLoginEnd).not.toHaveBeenCalled();

  mockVisit.mockImplementation(press('sam.ortega'));
  expect(await loginWithFacebook()).toMatchObject({
    providerId: 'facebook.com',
    linkId: 'from-bo',
    scene: 'facebook',
    credential: { additionalUserInfo: { isNewUser: true } },
  });
});

test.each([
  ['1234', 'https://market.test/signed-in.html'],
  ['', 'kestrix://signed-in'],
])('with the app ID "%s", Facebook redirects a phone to %s', async (appId, address) => {
  const settings = [
    jest.replaceProperty(appEnvironment, 'facebookAppId', appId),
    jest.replaceProperty(config, 'url', 'https://market.test'),
  ];
  mockVisit.mockResolvedValue(undefined);
  await loginWithFacebook();
  for (const setting of settings) setting.restore();
  expect(new URL(mockVisit.mock.lastCall[0]).searchParams.get('redirect_uri')).toBe(address);
});

test('a response to another sign-in is rejected', async () => {
  mockVisit.mockImplementation(async (address: string) =>
    press('nora.quist')(address.replace(/state=[^&]*/, 'state=foreign')),
  );
  await expect(loginWithFacebook()).rejects.toThrow('another sign-in');
});

test('the sign-in page rejects a redirect URL that does not belong to the app', async () => {
  for (const address of [
    'https://evil.example/',
    'http://127.0.0.1:80@evil.example/',
    'javascript:alert(1)',
    '',
  ])
    await expect(
      signInPages(new Request(`http://127.0.0.1/?redirect_uri=${encodeURIComponent(address)}`), 'apple.com'),
    ).rejects.toThrow('way back');
});
