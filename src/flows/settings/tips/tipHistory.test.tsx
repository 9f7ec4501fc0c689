import { recordTip } from '@backend/handlers/orders/tips';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { TipJarSettingPages } from './TipJarSettingPages';

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
documents.set('profiles/ines', { storeFrontName: 'Kiln & Co' });
const tip = (tipperId: string, recipientId: string, total: number) =>
  recordTip(documents, { tipperId, recipientId, total, createdAt: Timestamp.now() });
tip('ann', 'ines', 5);

const Settings = createStackNavigator();
const open = async (uid: string, type: string) => {
  accounts.put({ uid });
  await window.auth.signInWithCustomToken(accounts.customToken(uid));
  render(
    <NavigationContainer>
      <Settings.Navigator screenOptions={{ animation: 'none' }}>
        {spreadScreens(Settings.Screen, TipJarSettingPages, '_tipJarOrderHistory', { type })}
      </Settings.Navigator>
    </NavigationContainer>,
  );
};
const layOutList = async () => {
  const { parent } = await waitFor(() => screen.UNSAFE_getByType(FlatList));
  fireEvent(parent ?? screen.root, 'layout', { nativeEvent: { layout: { width: 360 } } });
};

test.each([
  ['ann', 'sent', 'Tips Sent', 'Kiln & Co'],
  ['ines', 'received', 'Tips Received', 'Ann L.'],
])(
  '%s sees the other user’s name on a tip that was %s, and can open the tip',
  async (uid, type, title, other) => {
    await open(uid, type);
    await layOutList();
    const row = await screen.findByText(other);
    expect(screen.getByText(title)).toBeTruthy();
    await act(async () => fireEvent.press(row));
    await screen.findByText('Subtotal');
    expect([screen.getAllByText(`${other}[5001]`).length, screen.getAllByText('$5.00').length]).toEqual([
      1, 3,
    ]);
  },
);

test('an empty list of tips shows a message until the first tip is made', async () => {
  await open('ines', 'sent');
  await layOutList();
  await screen.findByText('Nothing here yet');
  tip('ines', 'ann', 12);
  await screen.findByText('$12.00');
});
