import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { CommonAPIProvider } from '@/appComponents/commonActions/CommonAPIProvider';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { OnboardingCategoriesScreen } from './OnboardingCategoriesScreen';
import { OnboardingFollowStorePage } from './OnboardingFollowStorePage';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// React Navigation warns about callbacks in route params.
jest.spyOn(console, 'warn').mockImplementation();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const { auth } = provideCloud(openClient(hub));
routeFetchToHub(hub);
const reports: object[] = [];
AnalyticEvents.default.addEventListener((name, properties) => {
  if (/CategoriesSelected|FollowedFinished/.test(name)) reports.push({ ...properties });
});

const Stack = createStackNavigator<{ categories: object; followStores: object }>();
const onComplete = jest.fn();
const pages = { categories: OnboardingCategoriesScreen, followStores: OnboardingFollowStorePage };
const open = (page: keyof typeof pages) => {
  render(
    <ServiceFactoryProvider>
      <CommonAPIProvider>
        <NavigationContainer>
          <Stack.Navigator>
            {spreadScreens(Stack.Screen, { [page]: pages[page] }, page, { onComplete })}
          </Stack.Navigator>
        </NavigationContainer>
      </CommonAPIProvider>
    </ServiceFactoryProvider>,
  );
};
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(async () => {
  jest.clearAllMocks();
  reports.length = 0;
  accounts.put({ uid: 'ann' });
  documents.set('profiles/ann', { firstName: 'Ann' });
  await auth.signInWithCustomToken(accounts.customToken('ann'));
});

test('the user selects three to ten categories, and earlier ones are preselected', async () => {
  for (let n = 1; n <= 11; n++) documents.set(`categories/c${n}`, { title: `Things ${n}`, enabled: true });
  for (const categoryId of ['c1', 'c2'])
    documents.set(`categorizedResources/${categoryId}`, {
      resourceType: 'USER',
      userId: 'ann',
      categoryId,
      category: { title: 'Things' },
    });
  open('categories');
  expect(await screen.findByRole('button', { name: 'Choose 1 More' })).toBeDisabled();
  const toggle = (n: number) => act(async () => fireEvent.press(screen.getByText(`Things ${n}`)));
  for (let n = 3; n <= 11; n++) await toggle(n);
  expect(alert.mock.lastCall?.[0]).toBe('You can only select at most 10 categories');
  for (let n = 4; n <= 10; n++) await toggle(n);
  await press('Next');
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
  const chosen = documents.list('categorizedResources', { where: [['userId', '==', 'ann']] });
  expect(chosen.map(({ data }) => data.categoryId).sort()).toEqual(['c1', 'c2', 'c3']);
  expect(reports).toMatchObject([{ type: 'picked' }]);
});

test('the five selected stores are followed together, and "Done" can be pressed again after a failure', async () => {
  const stores = ['bo', 'cy', 'di', 'ed', 'flo', 'gus'];
  for (const id of stores) {
    documents.set(`profiles/${id}`, { firstName: id });
    documents.set(`stores/${id}`, { name: `Store of ${id}` });
  }
  open('followStores');
  await screen.findByText('Store of gus');
  const toggle = (id: string) => act(async () => fireEvent.press(screen.getByText(`Store of ${id}`)));
  expect(screen.getByRole('button', { name: 'Select 5' })).toBeDisabled();
  await toggle('gus');
  await toggle('gus');
  for (const id of stores.slice(0, 4)) await toggle(id);
  expect(screen.getByRole('button', { name: 'Select 1 more' })).toBeDisabled();
  await toggle('flo');

  const flo = documents.get('profiles/flo') ?? {};
  documents.delete('profiles/flo');
  await press('Done');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect([onComplete.mock.calls.length, reports]).toEqual([0, []]);
  documents.set('profiles/flo', flo);
  await press('Done');
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
  expect(documents.list('profiles/ann/followings')).toHaveLength(5);
  expect(reports).toMatchObject([{ store_count: 5, type: 'picked' }]);
});
