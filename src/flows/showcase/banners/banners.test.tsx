import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { placeStreamerBanners } from './placeStreamerBanners';
import { ShowCaseBanner } from './ShowCaseBanner';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const Root = createStackNavigator();
const Order = () => {
  const { goBack } = useNavigation();
  return <Text onPress={goBack}>The order</Text>;
};
const person = (id: string, storeFrontName: string) => ({ userId: id, profile: { id, storeFrontName } });

const watch = async (uid: string, fields: object = {}) => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  const liveStream = { id: 'kiln', title: 'Kiln opening', primary: person('host', 'Kiln & Co'), ...fields };
  documents.set('liveStreams/kiln', liveStream);
  const room = () =>
    nest(
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as LiveStream)} />,
      <ShowCaseBanner />,
    );
  render(
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name="showcase">{room}</Root.Screen>
        <Root.Screen name="ordersFlow" component={Order} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await pass(1);
};

test.each([
  ['shown to the host', 'host', { a: { status: 'stopped' }, b: { status: 'recording' } }, undefined, true],
  ['hidden from a viewer', 'ann', { b: { status: 'recording' } }, undefined, false],
  ['hidden from the host if the show has null in place of recordings', 'host', null, undefined, false],
  ['hidden from the host of a replay', 'host', { b: { status: 'recording' } }, 'replay.m3u8', false],
  [
    'hidden from the host after the recording has stopped',
    'host',
    { b: { status: 'stopped' } },
    undefined,
    false,
  ],
])('the recording banner is %s', async (_who, uid, cloudRecording, masterPlaylist, isSeen) => {
  await watch(uid, { cloudRecording, masterPlaylist });
  expect(screen.queryByText('Recording') !== null).toBe(isSeen);
});

test('the second streamer of a show can end the call, but a viewer can’t', async () => {
  const secondary = person('guest', 'Moss');
  await watch('ann', { secondary });
  expect(screen.queryByLabelText('End call')).toBeNull();
  screen.unmount();
  await watch('guest', { secondary });
  fireEvent.press(screen.getByLabelText('End call'));
  await pass(1);
  expect(documents.get('liveStreams/kiln')?.secondary).toBeNull();
});

test.each<[Parameters<typeof placeStreamerBanners>[0]['watcher'], boolean, boolean, string[]]>([
  ['host', true, true, ['secondary middle']],
  ['host', false, true, ['primary topEdge', 'secondary middle']],
  ['guest', true, false, ['secondary middle']],
  ['guest', false, true, ['primary upper', 'secondary middle']],
  ['guest', false, false, ['secondary upper']],
  ['viewer', true, true, ['secondary middle']],
  ['viewer', false, true, ['primary upper', 'secondary middle']],
  ['viewer', true, false, []],
])(
  'in a call, a %s (phone: %s, host known: %s) sees the banners %j',
  (watcher, isMobile, isHostKnown, names) => {
    const banners = placeStreamerBanners({ watcher, isMobile, isHostKnown });
    expect(banners.map(({ target, place }) => `${target} ${place}`)).toEqual(names);
  },
);

test('the event badge is hidden while a long title is expanded, but not when the phone is rotated', async () => {
  documents.set('showEvents/fair', { name: 'Spring fair' });
  await watch('ann', { eventId: 'fair' });
  const title = screen.getByText('Kiln opening');
  const isBadgeShownAt = (height: number) => {
    fireEvent(title, 'layout', { nativeEvent: { layout: { height } } });
    return screen.queryByText('Spring fair') !== null;
  };
  expect([22, 25, 22].map(isBadgeShownAt)).toEqual([true, true, true]);
  fireEvent.press(title);
  expect([66, 50, 25, 66].map(isBadgeShownAt)).toEqual([false, false, true, false]);
  fireEvent.press(title);
  // With a large system font, a single line is as high as this.
  expect(isBadgeShownAt(38)).toBe(true);
  fireEvent.press(title);
  expect([40, 76].map(isBadgeShownAt)).toEqual([true, false]);
});

test('the banner shows a declined gift until the user has viewed its order, then the next one', async () => {
  const decline = (id: string, minute: number, firstName: string, liveStreamId = 'kiln') =>
    documents.set(`privateProfiles/ann/reminders/${id}`, {
      type: 'GIFT_REJECTED',
      processed: false,
      createdAt: window.Timestamp.fromMillis(minute * 60_000),
      orderInfo: { liveStreamId, orderId: `order-${id}`, recipient: { firstName }, listingSnapshot: {} },
    });
  decline('b', 2, 'Bo');
  decline('a', 1, 'Ito');
  decline('c', 0, 'Una', 'another show');
  await watch('ann');
  screen.getByText('Ito');
  screen.getByText('2');
  fireEvent.press(screen.getByText('Declined Gift'));
  await pass(1);
  expect(documents.get('privateProfiles/ann/reminders/a')?.processed).toBe(false);
  fireEvent.press(screen.getByText('The order'));
  await pass(1);
  expect(documents.get('privateProfiles/ann/reminders/a')?.processed).toBe(true);
  await pass(1);
  screen.getByText('Bo');
  expect(screen.queryByText('Ito')).toBeNull();
  expect(screen.queryByText('2')).toBeNull();
});
