import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { BadgeLimit } from '@/domain/enums/badges';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { BadgeDetailView } from './BadgeDetailView';
import UserBadgePageContent from './UserBadgePageContent';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const hub = createHub();
const window = provideCloud(openClient(hub)) as ReturnType<typeof openClient>;
hub.documents.set('profiles/ada/badges/b1', { badgeId: 'pot', storeId: 'ines' });

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const Link = wrapNavigatorScreen(UserBadgePageContent);
const Empty = () => null;

const open = (Home: () => React.ReactNode, link?: RootStackParamList['userBadge']) => {
  const routes = [{ name: 'home' }, ...(link ? [{ name: 'userBadge', params: link }] : [])];
  return render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <NavigationContainer ref={container} initialState={{ index: routes.length - 1, routes }}>
          <Root.Navigator>
            <Root.Screen name="home" component={Home} />
            <Root.Screen name="userBadge" component={Link} />
            <Root.Screen name="_appBottomSheet" component={Empty} />
          </Root.Navigator>
        </NavigationContainer>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
};

test('the page of a badge link waits for the connection, and is replaced by the badge’s bottom sheet', async () => {
  window.transport.cut();
  open(Empty, { userBadgeId: 'b1', userId: 'ada' });
  await act(() => sleep(100));
  expect(container.getCurrentRoute()?.name).toBe('userBadge');
  await act(async () => window.transport.mend());
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('_appBottomSheet'));
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['home', '_appBottomSheet']);
  expect(container.getCurrentRoute()?.params).toMatchObject({
    initialScreen: '_badgeDetail',
    initialParams: { userId: 'ada', scene: 'shared_link', userBadge: { id: 'b1', badgeId: 'pot' } },
  });
});

test('the page of a badge link that waits beneath another page is replaced there', async () => {
  hub.documents.set('profiles/ada/badges/b3', { badgeId: 'mug', storeId: 'ines' });
  window.transport.cut();
  open(Empty, { userBadgeId: 'b3', userId: 'ada' });
  await screen.findByLabelText('Loading');
  await act(async () => container.dispatch(StackActions.push('home')));
  await act(async () => window.transport.mend());
  const names = () => container.getRootState()?.routes.map(({ name }) => name);
  await waitFor(() => expect(names()).toEqual(['home', '_appBottomSheet', 'home']));
});

test('the page of a badge link can be left while it waits for the connection', async () => {
  window.transport.cut();
  open(Empty, { userBadgeId: 'not-read-before', userId: 'ada' });
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }, { timeout: 5000 }));
  expect(container.getCurrentRoute()?.name).toBe('home');
  await waitFor(() => expect(screen.queryAllByRole('button', { name: 'Close' }).length).toBe(0));
  await act(async () => window.transport.mend());
});

test.each([
  ['to a missing badge', { userBadgeId: 'b2', userId: 'ada' }],
  ['without a user ID', { userBadgeId: 'b1' }],
  ['with an invalid user ID', { userBadgeId: 'b1', userId: 'ada/badges' }],
])('a link %s shows an alert and returns to the previous page', async (_, link) => {
  alert.mockClear();
  open(Empty, link);
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('home'));
  expect(alert.mock.lastCall?.[0]).toContain('does not exist or has been removed');
});

test.each<[BadgeLimit, number, string[]]>([
  ['Badge_LIMIT_5', 24, ['RARE', 'Edition No. 3']],
  ['Badge_LIMIT_25', 25, ['Edition No. 3']],
  ['Unlimited', 5, []],
])(
  'a badge with the limit %s for %i users shows "RARE" and its edition number only where they apply',
  async (limit, limitCount, marks) => {
    const badge = { name: 'Pot', url: '', storeId: 'ines', store: { name: 'Kiln' }, limit, limitCount };
    const userBadge = { id: 'b1', badgeId: 'pot', storeId: 'ines', editionNo: 3, badge };
    open(() => <BadgeDetailView userBadge={userBadge} width={375} />);
    await screen.findByText('Pot');
    expect(screen.queryAllByText(/RARE|Edition/).map(({ props }) => props.children)).toEqual(marks);
    expect(screen.queryByRole('button')).toBeNull();
  },
);
