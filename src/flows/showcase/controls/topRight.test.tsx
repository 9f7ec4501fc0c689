import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { TopRightActionButtons } from './TopRightActionButtons';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/layout/useIsMobileLayout');

const hub = createHub();
const cloud = provideCloud(openClient(hub));
hub.documents.set('profiles/host', { firstName: 'Hana' });
const signIn = (uid: string) => cloud.auth.signInWithCustomToken(hub.accounts.customToken(uid));

const HOUR = 3_600_000;
const inHours = (hours: number) => cloud.Timestamp.fromMillis(Date.now() + hours * HOUR);
const live = CurrentShow.LiveShow.create({
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'host', device: 'phone' },
} as LiveStream);
const announced = (hours: number) =>
  CurrentShow.UpcomingShow.create({ id: 'next', userId: 'host', startsAt: inHours(hours) } as UpcomingShow);
const event = CurrentShow.Event.create({ id: 'spring', name: 'Spring' } as ShowEvent);

const Root = createStackNavigator();
const present = jest.fn();
const Column = () => {
  const { actions } = useShowCaseContext();
  actions.current = { present, finish: jest.fn(), navigator: null, bottomSheetRef: () => null };
  return <TopRightActionButtons />;
};
const after = (work: () => unknown, time = 40) =>
  act(async () => {
    await work();
    await sleep(time);
  });
const enter = async (show: CurrentShow, { isNested = false } = {}) => {
  const room = (): ReactElement =>
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={show} isNested={isNested} />,
      <ShowCaseNavigatorProvider />,
      <Column />,
    );
  const { rerender } = render(<View />);
  await after(() =>
    rerender(
      <View>
        <NavigationContainer>
          <Root.Navigator screenOptions={{ headerShown: false }}>
            <Root.Screen name="showcase">{room}</Root.Screen>
          </Root.Navigator>
        </NavigationContainer>
      </View>,
    ),
  );
  return screen
    .getAllByRole('button')
    .map(({ props }) => props.accessibilityLabel ?? props['aria-label'] ?? 'Log in');
};

const leave = 'Leave the show';
const promo = 'Promo codes';
test.each([
  ['a visitor on a phone', 'phone', live, {}, [leave, 'Share', 'Mute', promo, 'Report']],
  ['a visitor on a desktop', 'desk', live, {}, ['Log in', leave, 'Share', 'Mute', promo, 'Report']],
  [
    'a preview of a show',
    'desk',
    live,
    { isNested: true },
    ['Full screen', 'Share', 'Mute', promo, 'Report'],
  ],
  [
    'an upcoming show',
    'phone',
    announced(2),
    {},
    [leave, 'Share', 'Add to watch list', 'Mute', promo, 'Report'],
  ],
  [
    'an upcoming show whose start time has passed',
    'phone',
    announced(-2),
    {},
    [leave, 'Share', 'Mute', promo, 'Report'],
  ],
  ['an event', 'phone', event, {}, [leave, 'Share', 'Mute']],
] as const)(
  'the top right corner has the expected buttons for %s',
  async (_who, layout, show, options, buttons) => {
    jest.mocked(useIsMobileLayout).mockReturnValue(layout === 'phone');
    expect(await enter(show, options)).toEqual(buttons);
  },
);

test('everybody sees the host’s timer until it ends; only the host can open it', async () => {
  jest.mocked(useIsMobileLayout).mockReturnValue(true);
  const timer = { name: 'Glaze', type: 'DATE_TIME', status: 'RUNNING', createdAt: inHours(-1) };
  hub.documents.set('liveStreams/kiln/timers/one', { ...timer, maxDate: inHours(1) });
  await enter(live);
  fireEvent.press(screen.getByText('Glaze'));
  expect(present).not.toHaveBeenCalled();
  screen.unmount();

  await signIn('host');
  expect(await enter(live)).not.toContain('Report');
  fireEvent.press(screen.getByText('Glaze'));
  expect(present.mock.calls).toEqual([['_timerViewer']]);
  await after(() => hub.documents.update('liveStreams/kiln/timers/one', { status: 'TERMINATED' }));
  expect(screen.queryByText('Glaze')).toBeNull();
});
