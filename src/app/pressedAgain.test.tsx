import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Alert } from 'react-native';
import { nest } from '@/components/layout/nest';
import { BadgeStatus } from '@/domain/enums/badges';
import ReclaimReferralPageContent from '@/flows/referralGifting/referrals/ReclaimReferralPageContent';
import type { ContactSupportParamList } from '@/flows/settings/contact/ContactSupportParamList';
import IssueOptionSelectorPageContent from '@/flows/settings/contact/IssueOptionSelectorPageContent';
import SellerContactSupportPageContent from '@/flows/settings/contact/SellerContactSupportPageContent';
import { SendBadgeScreen } from '@/flows/showcase/sendBadge/SendBadgeScreen';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
beforeAll(async () => {
  for (const uid of ['ann', 'ines']) {
    hub.accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid, userType: 'normal', createdAt: Timestamp.now() });
  }
  documents.set('stores/ines', { name: 'Kiln' });
  documents.set('badges/kind', { storeId: 'ines', name: 'Kind', status: BadgeStatus.APPROVED, url: '' });
  provideCloud(await openSignedIn(hub, 'ines'));
});

interface Pages extends ParamListBase {
  _selectIssueOption: ContactSupportParamList['_selectIssueOption'];
}
const Stack = createStackNavigator<Pages>();
const container = createNavigationContainerRef<Pages>();
const Nothing = () => null;
const open = async (Page: ComponentType) => {
  render(
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <NavigationContainer ref={container}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="beneath" component={Nothing} />
          <Stack.Screen name="page" component={Page} />
          <Stack.Screen name="_selectIssueOption">
            {({ route }) => <IssueOptionSelectorPageContent {...route.params} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  alert.mockClear();
  await act(async () => container.navigate('page'));
  await act(() => sleep(100));
};
const press = async (name: string) => {
  fireEvent.press(screen.getAllByText(name).at(-1) ?? screen.root);
  await act(() => sleep(100));
};
const front = () => container.getCurrentRoute()?.name;

const Badges = () => (
  <SendBadgeScreen contentWidth={300} storeId="ines" userId="ann" source={undefined} commentType="text" />
);
test.each<[string, string, ComponentType, string, () => Promise<unknown>]>([
  ['sends a badge', 'Send', Badges, '/badges/kind', () => press('Kind')],
  [
    'names their inviter',
    'Claim',
    ReclaimReferralPageContent,
    ':set-invited-by',
    async () => fireEvent.changeText(screen.getByPlaceholderText(/^Paste/), 'https://app.test/u_ann'),
  ],
])(
  'a user who %s can press again after a lost response, and the page then closes',
  async (_, button, Page, path, fillIn) => {
    await open(Page);
    await fillIn();
    loseResponse(path);
    await press(button);
    expect([front(), alert.mock.calls.length]).toEqual(['page', 1]);
    await press(button);
    await waitFor(() => expect(front()).toBe('beneath'));
    expect(alert).toHaveBeenCalledTimes(1);
  },
);

test('after a failed request, a seller can press again to choose an issue, and keeps the text already typed', async () => {
  loseResponse('/zendesk/user');
  await open(SellerContactSupportPageContent);
  fireEvent.changeText(screen.getByPlaceholderText('Subject (*)'), 'Late parcel');
  loseResponse('/zendesk/user');
  const ask = () => press('What can we help you with? (*)');
  await ask();
  expect([front(), alert.mock.calls.length]).toEqual(['page', 1]);
  await ask();
  expect(front()).toBe('_selectIssueOption');
  await press('Payouts');
  expect(front()).toBe('page');
  screen.getByText('Payouts');
  screen.getByDisplayValue('Late parcel');
});
