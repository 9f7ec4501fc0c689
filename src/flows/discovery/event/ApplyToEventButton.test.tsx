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
  ['shown to a seller while the event has an active application template', { storeFrontName: 'Pots' }, true],
  ['hidden from a buyer', { firstName: 'Ann' }, false],
  ['hidden from a signed-out visitor', null, false],
])('the button to apply for an event is %s', async (_, profile, isOffered) => {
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
