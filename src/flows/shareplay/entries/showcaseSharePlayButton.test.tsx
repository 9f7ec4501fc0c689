import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { act, render, waitFor } from '@testing-library/react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { joinSession, leaveSession } from '@/services/shareplay/membership';
import { ShowcaseSharePlayButton } from './ShowcaseSharePlayButton';

jest.mock('@/components/navigation/useKesNavigation', () => ({ useKesNavigation: () => ({}) }));

const hub = createHub();
const { documents } = hub;
const soon = () => new Promise((resolve) => setTimeout(resolve, 50));

test('a user who joins or rejoins a session during a show is shown as watching it', async () => {
  documents.set('profiles/ada', { firstName: 'Ada' });
  documents.set('shareplaySessions/friends', { available: true, userIds: ['ada'], creatorId: 'ada' });
  provideCloud(await openSignedIn(hub, 'ada'));
  render(
    <ObservableResourceHolderProvider namespace="">
      <CurrentShowProvider show={CurrentShow.LiveShow.create({ id: 'kiln' } as LiveStream)}>
        <ShowcaseSharePlayButton />
      </CurrentShowProvider>
    </ObservableResourceHolderProvider>,
  );
  // The button finds the session before the user's entry in it exists.
  await act(soon);
  const rejoin = async () => {
    await leaveSession('friends');
    await soon();
    await joinSession('friends');
  };
  for (const join of [() => joinSession('friends'), () => joinSession('friends'), rejoin]) {
    await act(join);
    await waitFor(() =>
      expect(documents.get('shareplaySessions/friends/viewing/ada')).toMatchObject({
        userId: 'ada',
        watching: { liveStreamId: 'kiln' },
      }),
    );
  }
});
