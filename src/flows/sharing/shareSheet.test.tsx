import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { Suspense } from 'react';
import { Alert, View } from 'react-native';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { CustomShareSheetContent } from './CustomShareSheetContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const cloud = provideCloud(openClient(hub));
routeFetchToHub(hub);
documents.set('liveStreams/kiln', { title: 'Kiln' });
documents.set('upcomingShows/next', { title: 'Glaze' });
documents.set('profiles/ann', { firstName: 'Ann' });
for (const uid of ['bo', 'cy']) {
  documents.set(`profiles/${uid}`, { username: uid, firstName: uid });
  documents.set(`profiles/${uid}/followings/ann`, { createdAt: cloud.Timestamp.now() });
}

const ines = { id: 'ines', storeFrontName: 'Moss' };
const live = CurrentShow.LiveShow.create({
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'ines' },
} as LiveStream);
const next = CurrentShow.UpcomingShow.create({
  id: 'next',
  title: 'Glaze',
  userId: 'ines',
  user: ines,
} as UpcomingShow);

const Root = createStackNavigator();
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(60);
  });
/** Opens the sheet over a page, to which it must lead back. */
const open = async (target: SharingTarget) => {
  const sheet = () => (
    <Suspense>
      <CustomShareSheetContent sharingTarget={target} />
    </Suspense>
  );
  const state = { index: 1, routes: [{ name: 'page' }, { name: 'sheet' }] };
  render(
    <ServiceFactoryProvider>
      <NavigationContainer initialState={state}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name="page">{() => <View />}</Root.Screen>
          <Root.Screen name="sheet">{sheet}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  await after(() => {});
};
const press = (label: string | RegExp) => after(() => fireEvent.press(screen.getByText(label)));
const commentsOf = (show: string) => documents.list(`${show}/comments`);
const isOpen = () => screen.queryByText('Copy Link') !== null;
/** Presses the button while the server answers 503, and returns the texts of the alerts. */
const alertsAfterRefusal = async (button: string) => {
  jest.clearAllMocks();
  const down = { error: { status: 'UNAVAILABLE', message: 'Back in a minute.' } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(down, { status: 503 }));
  await press(button);
  return jest.mocked(Alert.alert).mock.calls.map(([text]) => text);
};

test('copying a show’s link adds a comment to the show: every time for a visitor, once for a signed-in user', async () => {
  for (let visit = 0; visit < 2; visit++) {
    await open({ type: 'show', show: live });
    expect(screen.queryByPlaceholderText('Search...')).toBeNull();
    await press('Copy Link');
    expect(isOpen()).toBe(false);
    screen.unmount();
  }
  expect(jest.mocked(Clipboard.setStringAsync).mock.lastCall?.[0]).toMatch(/\/live_show_kiln$/);
  expect(commentsOf('liveStreams/kiln')).toHaveLength(2);

  accounts.put({ uid: 'ann' });
  await cloud.auth.signInWithCustomToken(accounts.customToken('ann'));
  for (let visit = 0; visit < 2; visit++) {
    await open({ type: 'show', show: next });
    await press('Copy Link');
    screen.unmount();
  }
  expect(commentsOf('upcomingShows/next').map(({ id, data }) => [id, data.type])).toEqual([
    ['ann_shared', 'share'],
  ]);
  await open({ type: 'profile', profile: ines });
  await press('Copy Link');
  expect(isOpen()).toBe(false);
  expect(commentsOf('upcomingShows/next')).toHaveLength(1);
});

test('followers found by different searches can be waved to together, and stay selected if that fails', async () => {
  await open({ type: 'show', show: live });
  await press('bo');
  expect(screen.getByText('Send 1 wave')).toBeTruthy();
  expect(isOpen()).toBe(false);
  await press('bo');
  expect(isOpen()).toBe(true);

  await press('bo');
  await after(() => fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'cy'));
  expect(screen.queryByText('bo')).toBeNull();
  await press('cy');
  expect(await alertsAfterRefusal('Send 2 waves')).toEqual(['Back in a minute.']);
  await press('Send 2 waves');
  expect(screen.queryByText(/^Send/)).toBeNull();
  const waves = commentsOf('liveStreams/kiln').filter(({ data }) => data.type === 'wave');
  expect(waves.map(({ data }) => data.wavedToUserIds)).toEqual([['bo', 'cy']]);
});

test('a profile can’t be shared by a wave, and an alert appears if its link can’t be created', async () => {
  await open({ type: 'profile', profile: ines });
  expect(screen.queryByText('bo')).toBeNull();
  expect(await alertsAfterRefusal('Copy Link')).toEqual(['Back in a minute.']);
  expect(Clipboard.setStringAsync).not.toHaveBeenCalled();
});
