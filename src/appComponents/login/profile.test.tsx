import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { renderHook } from '@testing-library/react-native';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { profileChanges } from './profileChanges';
import { useSetupUserProfileFactory } from './useSetupUserProfileFactory';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

test.each([
  [{ bio: ' Potter ' }, undefined, { updateMask: ['bio'], bio: 'Potter' }],
  [{ bio: ' Potter ', username: 'ann' }, { bio: 'Potter', username: 'ann' }, { updateMask: [] }],
  [{ bio: '' }, { bio: 'Potter' }, { updateMask: ['bio'], bio: '' }],
  [
    { email: 'a@b.co', avatar: 'a.png' },
    {},
    { updateMask: ['avatar', 'email'], avatar: 'a.png', email: 'a@b.co' },
  ],
])('saving %j over the profile %j sends %j', (params, current, changes) => {
  expect(profileChanges(params, current)).toEqual(changes);
});

test('a new user gets a profile, and a later setup changes it only if there is new data', async () => {
  const hub = createHub();
  const { documents } = hub;
  hub.accounts.put({ uid: 'ann', phoneNumber: '+12025550101' });
  provideCloud(await openSignedIn(hub, 'ann'));
  routeFetchToHub(hub);
  const events: string[] = [];
  AnalyticEvents.default.addEventListener((name) => events.push(name));
  const { result } = renderHook(useSetupUserProfileFactory, { wrapper: ServiceFactoryProvider });
  const setup = result.current;
  const ann = { username: 'ann_lee', firstName: 'Ann', lastName: 'Lee', email: 'ann@example.com' };
  await setup('ann', ann);
  expect(documents.get('profiles/ann')).toMatchObject({ username: 'ann_lee', userType: 'normal' });
  await setup('ann', ann);
  expect(events).toEqual([]);
  await setup('ann', { ...ann, bio: 'Potter' });
  expect(documents.get('profiles/ann')).toMatchObject({ firstName: 'Ann', bio: 'Potter' });
  expect(events).toHaveLength(2);
});
