import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { createRouter } from '@backend/rest/router';
import { BehaviorSubject } from 'rxjs';
import { directTransport } from '@/services/cloud/local/directTransport';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts, pushes } = hub;
  for (const uid of ['host', 'fan', 'quiet', 'stranger', 'former'])
    documents.set(`profiles/${uid}`, { firstName: uid });
  for (const uid of ['fan', 'quiet', 'former']) documents.set(`profiles/${uid}/followings/host`, {});
  documents.set('profiles/former/blocked/host', {});
  documents.set('privateProfiles/quiet', {
    notificationFollowedUserStarted: false,
    notificationYouAreMentioned: false,
  });
  for (const permission of ['all', 'no-one'])
    documents.set(`liveStreams/${permission}`, {
      title: 'Pots',
      permission,
      primary: { userId: 'host', status: {} },
    });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const ask = async (uid: string, path: string, body?: object) => {
    accounts.put({ uid });
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const init = {
      method: 'POST',
      headers: { authorization: `Bearer ${idToken}` },
      body: body && JSON.stringify(body),
    };
    return (await answer(new Request(`http://localhost/v1/live-streams/${path}`, init))).status;
  };
  const waiting = () =>
    [...pushes.trays].flatMap(([uid, tray]) => tray.map(({ data }) => `${uid} ${data?.type}`));
  return { ...hub, ask, waiting };
};

test('starting a show notifies interested followers once, unless they have blocked the host, and a practice show notifies nobody', async () => {
  const { ask, waiting } = openMarket();
  for (const show of ['no-one', 'all', 'all']) await ask('host', `${show}:start`);
  expect(waiting()).toEqual(['fan streamStarted']);
});

test('a mention sends one notification, and none if the host has muted the author', async () => {
  const { ask, waiting, documents } = openMarket();
  documents.set('liveStreams/all/blocked/stranger', {});
  const mentions = ['fan', 'fan', 'quiet', 'former', 'host'].map((userId) => ({
    userId,
    offset: 0,
    length: 1,
  }));
  const comment = { type: 'comment', content: 'Look', mentions };
  for (const uid of ['host', 'host', 'stranger']) await ask(uid, `all/comments/by-${uid}`, { comment });
  expect(waiting()).toEqual(['fan chatMention']);
});

test('the notification about a sent item opens the show, the only place where its receiver can accept it', async () => {
  const { ask, documents, accounts, pushes } = openMarket();
  accounts.put({ uid: 'fan' });
  documents.set('liveStreams/all/listings/pot', { name: 'Pot', price: 20 });
  const item = { listingId: 'pot', quantity: 1, to: 'fan', price: 20, needShippingFee: true };
  await ask('host', 'all/send-items', item);
  expect(pushes.trays.get('fan')).toMatchObject([{ data: { type: 'custom', liveStreamId: 'all' } }]);
});

test('a viewer’s arrival after a wave is announced once, and only if they were waved to', async () => {
  const { ask, waiting, documents } = openMarket();
  await ask('host', 'all:waveFollowers', { followerIds: ['fan', 'former', 'stranger'] });
  expect(waiting()).toEqual(['fan WaveFollowersToWatchShow']);
  const enter = (uid: string) => ask(uid, 'all:wavedToUserEnter', { waverId: 'host' });
  expect(
    [await enter('stranger'), await enter('fan'), await enter('fan')].map((status) => status < 300),
  ).toEqual([false, true, true]);
  expect(
    documents.list('liveStreams/all/comments', { where: [['type', '==', 'wavedToUserEnter']] }),
  ).toHaveLength(1);
});

test('a window gets only its current user’s notifications, and opens one that was pressed while it was hidden', async () => {
  const hub = createHub();
  const isVisible$ = new BehaviorSubject(true);
  const { push, auth } = createLocalCloud(directTransport(hub), { isVisible$ });
  const heard: string[] = [];
  const hear =
    (way: string) =>
    async ({ notification }: { notification?: { title?: string } }) =>
      void heard.push(`${way} ${notification?.title}`);
  push?.onMessage(hear('card'));
  push?.setBackgroundMessageHandler(hear('background'));
  push?.onNotificationOpenedApp(hear('opened'));
  const send = async (uid: string, title: string) => {
    await soon();
    hub.pushes.deliver(uid, { notification: { title } });
  };

  for (const uid of ['ada', 'ben']) await auth.signInWithCustomToken(hub.accounts.customToken(uid));
  await send('ada', 'for the one before');
  await send('ben', 'one');
  isVisible$.next(false);
  await send('ben', 'two');
  hub.pushes.press(hub.pushes.trays.get('ben')?.[0]?.messageId ?? '');
  expect(await (await openSignedIn(hub, 'ada')).push?.getInitialNotification()).toBeNull();
  isVisible$.next(true);
  await soon();
  expect(heard).toEqual(['card one', 'background two', 'opened two']);
  expect(await push?.getInitialNotification()).toBeNull();
});
