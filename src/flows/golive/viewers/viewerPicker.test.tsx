/*
 * Renders the page for choosing a current viewer against an in-memory backend, inside the
 * providers and the navigator it needs. It checks which viewers are listed and in which order a
 * selection is reported.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { FlatList } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import WiredLiveViewerSelectorPage from './WiredLiveViewerSelectorPage';

const hub = createHub();
// Must run before the page is rendered, since the page's query goes to the client provided here.
provideCloud(openClient(hub));
const Sheet = createStackNavigator();
/**
 * The show's primary user has the id of one of the viewers stored below, who must therefore be
 * missing from the list.
 */
const show = CurrentShow.LiveShow.create({
  id: 'kiln',
  primary: { userId: 'ines', profile: { id: 'ines' } },
} as LiveStream);

test('the picker lists only viewers that pass the filter, and logs its event before notifying the caller', async () => {
  // Of these three, "ines" drops out as the host and "bob" through the filter, which leaves "ann".
  for (const id of ['ines', 'ann', 'bob'])
    hub.documents.set(`liveStreams/kiln/viewers/${id}`, {
      isWatching: true,
      username: id,
      firstName: id,
      lastName: 'Lee',
    });
  // Both callbacks write to this one array, so it also records their order.
  const told: string[] = [];
  jest
    .spyOn(AnalyticEvents.default, 'catalogPurchaseFlowGiftSelectedViewer')
    .mockImplementation(() => void told.push('event'));
  // Created once, so the filter stays the same function when the navigator renders again.
  const Picker = (
    <WiredLiveViewerSelectorPage
      liveStreamId="kiln"
      filter={({ id }) => id !== 'bob'}
      onSelectedViewer={() => told.push('caller')}
      onSubmit={() => {}}
    />
  );
  render(
    nest(
      <Suspense />,
      <CurrentShowProvider show={show} />,
      <NavigationContainer>
        <Sheet.Navigator>
          <Sheet.Screen name="_selectLiveViewer">{() => Picker}</Sheet.Screen>
        </Sheet.Navigator>
      </NavigationContainer>,
    ),
  );
  const { parent } = await waitFor(() => screen.UNSAFE_getByType(FlatList));
  // No real layout happens in the test, so the list's container is told its width by hand before
  // the rows are looked for.
  fireEvent(parent ?? screen.root, 'layout', { nativeEvent: { layout: { width: 360 } } });
  // `findByRole` fails on more than one match, so this also proves that there is no second row.
  const onlyRow = await screen.findByRole('radio');
  expect(onlyRow).toHaveTextContent(/ann/i);
  fireEvent.press(onlyRow);
  expect(told).toEqual(['event', 'caller']);
});
