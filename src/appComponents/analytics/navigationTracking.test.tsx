/*
 * Tests the tracking of page changes with a real navigation container and four empty pages. `go`
 * navigates and waits a moment; events are then read from the recorded `fetch` calls and
 * breadcrumbs from a mock. Since the replaced `fetch` rejects, navigation is also shown to work
 * while events cannot be delivered.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { utmParameters$ } from '@/services/campaigns/utmParameters$';
import { provideCloud } from '@/services/cloud';
import { addBreadcrumb } from '@/services/errors/addBreadcrumb';
import { useTrackNavigator } from './useTrackNavigator';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/services/errors/addBreadcrumb', () => ({ addBreadcrumb: jest.fn() }));

provideCloud(openClient(createHub()));
const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('The sink is down'));
/**
 * Reads the bodies of the requests, so an event counts even though its delivery failed.
 */
const events = () => sent.mock.calls.map(([, request]) => JSON.parse(String(request?.body)));

const Stack = createStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const Page = () => null;
const App = () => {
  const tracking = useTrackNavigator('', container);
  return (
    <NavigationContainer {...tracking}>
      <Stack.Navigator>
        {['featuredStores', 'categoryDiscovery', 'profile', 'debugPanel'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
};
const go = (name: string, params?: object) =>
  act(async () => {
    container.navigate(name, params);
    await sleep(10);
  });

test('each new page is tracked once, without secret parameters', async () => {
  render(<App />);
  await act(() => sleep(10));
  // Set after the first page was tracked, so that event still says 'internal' and only the later
  // ones say 'letter'.
  utmParameters$.next({ utm_source: 'letter' });
  // The nested `filter` must not appear in the breadcrumb, which is expected to hold `categoryId`
  // alone.
  await go('categoryDiscovery', { categoryId: 'toys', filter: { secret: 1 } });
  // The same page with another category: neither a second event nor a breadcrumb is expected.
  await go('categoryDiscovery', { categoryId: 'books' });
  // This page leaves a breadcrumb but no event, so four pages give only three events.
  await go('profile', { uid: 'ann' });
  // Neither the URL nor the breadcrumb may contain these values; the breadcrumb's `params` stay
  // undefined.
  await go('debugPanel', { type: 'signIn', email: 'ann@example.test', password: 'hush' });

  expect(events().map(({ utm_source, context }) => [utm_source, context.route, context.url])).toEqual([
    ['internal', '/featuredStores', 'kestrix://featured-stores'],
    ['letter', '/categoryDiscovery', 'kestrix://discovery/category/toys'],
    ['letter', '/debugPanel', 'kestrix://debugPanel'],
  ]);
  const campaigns = events().map(({ utm_campaign }) => utm_campaign);
  // Three different values in three events: `utm_campaign` is not shared between them.
  expect(new Set(campaigns).size).toBe(3);
  expect(jest.mocked(addBreadcrumb).mock.calls.map(([{ data }]) => data)).toEqual([
    { from: 'Launch', to: 'featuredStores', params: undefined },
    { from: 'featuredStores', to: 'categoryDiscovery', params: '{\n  "categoryId": "toys"\n}' },
    { from: 'categoryDiscovery', to: 'profile', params: '{\n  "uid": "ann"\n}' },
    { from: 'profile', to: 'debugPanel', params: undefined },
  ]);
});
