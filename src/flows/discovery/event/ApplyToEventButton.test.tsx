import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { View } from 'react-native';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ApplyToEventButton } from './ApplyToEventButton';

let mockProfile: object | null;
jest.mock('@/services/session/useCurrentUserProfile', () => ({ useCurrentUserProfile: () => mockProfile }));
jest.mock('@/components/navigation/useAppModalNavigation', () => ({ useAppModalNavigation: () => ({}) }));

const hub = createHub();
provideCloud(openClient(hub));
const isOfferedWhile = async (active: boolean) => {
  await act(async () => {
    hub.documents.set('showEvents/market/sellerApplicationsTemplates/stall', { active });
    await sleep(60);
  });
  return !!screen.queryByText('Apply to this event');
};

test.each([
  ['a seller, while a template is active', { storeFrontName: 'Pots' }, true],
  ['no buyer', { firstName: 'Ann' }, false],
  ['no visitor', null, false],
])('the button is for %s', async (_, profile, isOffered) => {
  mockProfile = profile;
  render(
    <View>
      <Suspense>
        <ApplyToEventButton eventId="market" />
      </Suspense>
    </View>,
  );
  expect(await isOfferedWhile(true)).toBe(isOffered);
  expect(await isOfferedWhile(false)).toBe(false);
});
