/*
 * Runs the user cell against an in-memory hub, whose documents the tests write directly while the
 * cell is mounted. The cell's render function joins what it receives into one string, so each
 * expectation checks show title, avatar type, first name and store bio together. Writes to a
 * mounted cell go through a helper that waits for the update to be rendered.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ProfileUserType } from '@/domain/enums/users';
import { showInfo } from '@/domain/show/showInfo';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { WiredDecoratedUserCell } from './WiredDecoratedUserCell';

const hub = createHub();
const { documents } = hub;
const { Timestamp } = provideCloud(openClient(hub));

const MINUTE = 60_000;
/**
 * The id is derived from the user, so a second call for the same user overwrites the first show.
 */
const onAir = (userId: string) =>
  documents.set(`liveStreams/${userId}-live`, {
    title: 'On air',
    permission: 'all',
    primary: { userId, status: { initialized: true, finished: false, aborted: false } },
  });
/**
 * The start is relative to now, in milliseconds; a negative value makes a show that should already
 * have begun.
 */
const announce = (userId: string, startsIn: number) =>
  documents.set(`upcomingShows/${userId}-next`, {
    userId,
    title: 'Next',
    available: true,
    permission: 'all',
    startsAt: Timestamp.fromMillis(Date.now() + startsIn),
  });
const after = (change: () => void) =>
  act(async () => {
    // The change and the wait share one act, so that state updates arriving within the 30
    // milliseconds are rendered before the test goes on.
    change();
    await sleep(30);
  });

/**
 * The profile passed in has just an id and a user type, so a first name in the output must come
 * from the stored document.
 */
const show = (id: string, userType: ProfileUserType = ProfileUserType.verifiedSeller) => {
  render(
    <ObservableResourceHolderProvider namespace="">
      <WiredDecoratedUserCell profile={{ id, userType }}>
        {({ show: shown, avatarType, profile, store }) => (
          <Text testID="cell">
            {[shown && showInfo(shown).title, avatarType, profile?.firstName, store?.bio].join('|')}
          </Text>
        )}
      </WiredDecoratedUserCell>
    </ObservableResourceHolderProvider>,
  );
  return after(() => {});
};
/**
 * Missing values become empty strings in the join: a user with nothing but a first name reads
 * "||Ines|".
 */
const said = () => screen.getByTestId('cell').props.children;

test('a seller’s cell shows the live show, or else the next one, and updates when they change', async () => {
  documents.set('profiles/ines', { firstName: 'Ines', userType: 'verifiedSeller' });
  documents.set('stores/ines', { bio: 'Clay' });
  announce('ines', 60 * MINUTE);
  await show('ines');
  expect(said()).toBe('Next|upcomingShow|Ines|Clay');
  await after(() => onAir('ines'));
  expect(said()).toBe('On air|live|Ines|Clay');
  await after(() => documents.update('liveStreams/ines-live', { 'primary.status.finished': true }));
  // The upcoming show is still stored, so the empty show part results from the user becoming a
  // normal one, which also stops the store from being loaded.
  await after(() => documents.update('profiles/ines', { userType: 'normal' }));
  expect(said()).toBe('||Ines|');
});

test('a show that is sixteen minutes late is not shown, nor is a show of a buyer', async () => {
  documents.set('profiles/bo', { firstName: 'Bo', userType: 'verifiedSeller' });
  announce('bo', -16 * MINUTE);
  await show('bo');
  expect(said()).toBe('||Bo|');
  documents.set('profiles/ann', { firstName: 'Ann', userType: 'normal' });
  onAir('ann');
  // Removes the first cell before the next one is rendered, so just one is mounted at a time.
  await after(() => screen.unmount());
  await show('ann', ProfileUserType.normal);
  expect(said()).toBe('||Ann|');
});

test('for a deleted user, only the data of the store is shown', async () => {
  // There is no profile document here; the store is still found because the cell falls back to the
  // given id and seller type.
  documents.set('stores/gone', { bio: 'Closed' });
  await show('gone');
  expect(said()).toBe('|||Closed');
});
