import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import type { ShowCaseContextVariables } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { ShowCaseContent } from './ShowCaseContent';

let room: ShowCaseContextVariables | undefined;
const mockInside = () => {
  room = useShowCaseContext();
  return null;
};
jest.mock('./ShowCaseContentImpl', () => ({ ShowCaseContentImpl: () => mockInside() }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

provideCloud(openClient(createHub()));
const Root = createStackNavigator();

test('a room lasts as long as its show, and only the first show is a visit', async () => {
  const viewed = jest.spyOn(AnalyticEvents.default, 'eventShowPageViewed').mockImplementation();
  const roomOf = (event: Partial<ShowEvent>) => (
    <ServiceFactoryProvider>
      <NavigationContainer>
        <Root.Navigator>
          <Root.Screen name="showcase">
            {() => <ShowCaseContent show={CurrentShow.Event.create(event as ShowEvent)} />}
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>
  );
  const { rerender } = render(<View />);
  const show = (event: Partial<ShowEvent>) => act(async () => rerender(roomOf(event)));
  await show({ id: 'spring', name: 'Spring' });
  const first = room;
  first?.commentText$.next('Is the green one');
  await show({ id: 'spring', name: 'Spring market' });
  expect(room).toBe(first);

  await show({ id: 'summer', name: 'Summer' });
  expect(room).not.toBe(first);
  expect(room?.commentText$.value).toBe('');
  expect(viewed).toHaveBeenCalledTimes(1);

  room = undefined;
  await show({ id: 'summer' });
  expect(room).toBeUndefined();
});
