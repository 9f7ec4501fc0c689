import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { UserSection } from './UserSection';
import { WatchingSection } from './WatchingSection';
import { WishlistSection } from './WishlistSection';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

test('invalid entries of one member are left out, and the other entries are still shown', async () => {
  const printed = jest.spyOn(console, 'error').mockImplementation(() => {});
  const session = 'shareplaySessions/s1';
  hub.documents.set(session, { userIds: ['ada', 'ben'], available: true });
  const createdAt = Timestamp.now();
  const add = (userId: string, user: object, liveStream: unknown, listing: unknown) => {
    const watching = { type: 'liveShow', liveStreamId: `show-${userId}`, liveStream };
    hub.documents.set(`${session}/viewing/${userId}`, { userId, user, watching, createdAt });
    const wish = { userId, user, listing, listingId: `wish-${userId}`, linkUrl: '', createdAt };
    hub.documents.set(`${session}/groupWishlist/${userId}-1`, wish);
  };
  const primary = { userId: 'moss', profile: { id: 'moss' } };
  add('ben', { username: { a: 1 } }, { title: { a: 1 } }, { name: { a: 1 }, variants: 7 });
  add('ada', { storeFrontName: 'Ada' }, { title: 'Kiln opening', primary }, { name: 'Mug', price: 20 });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ada'));
  render(
    <NavigationContainer>
      <ServiceFactoryProvider>
        <Suspense>
          <UserSection sessionId="s1" />
          <WishlistSection sessionId="s1" />
          <WatchingSection sessionId="s1" />
        </Suspense>
      </ServiceFactoryProvider>
    </NavigationContainer>,
  );
  for (const text of ['Ada', 'Mug', 'Kiln opening']) expect(await screen.findByText(text)).toBeOnTheScreen();
  printed.mockRestore();
});
