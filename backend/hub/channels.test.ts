import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import type { ChannelMessage } from '@/services/cloud/local/connection';

type Client = ReturnType<typeof openClient>;
const soon = () => new Promise((resolve) => setTimeout(resolve, 5));
const listenIn = ({ connection }: Client) => {
  const texts: string[] = [];
  connection.onMessage(({ from, text }: ChannelMessage) => texts.push(`${from?.uid ?? 'server'}: ${text}`));
  return texts;
};

test('a message reaches every member of the channel except its sender', async () => {
  const hub = createHub();
  const clients = [await openSignedIn(hub, 'mia'), await openSignedIn(hub, 'noah'), openClient(hub)] as const;
  const [mia, noah, outsider] = clients;
  const [toMia, toNoah, toOutsider] = clients.map(listenIn);
  await mia.connection.join('show');
  await noah.connection.join('show');
  await mia.connection.send('show', 'hi');
  hub.channels.publish('show', { sold: true });
  await soon();
  expect([toMia, toNoah, toOutsider]).toEqual([
    ['server: {"sold":true}'],
    ['mia: hi', 'server: {"sold":true}'],
    [],
  ]);
  await expect(outsider.connection.send('show', 'hi')).rejects.toMatchObject({ code: 'failed-precondition' });
});

test('channel members are notified who joins and leaves, and can send a message to a single member', async () => {
  const hub = createHub();
  const [mia, noah, ada] = [await openSignedIn(hub, 'mia'), openClient(hub), openClient(hub)];
  const [toNoah, toAda] = [noah, ada].map(listenIn);
  const seen: (string | null)[][] = [];
  let noahsId = '';
  noah.connection.onMembers(({ me }) => {
    noahsId = me;
  });
  mia.connection.onMembers(({ members }) => seen.push(members.map(({ uid }) => uid)));
  for (const { connection } of [mia, noah, ada]) await connection.join('call');
  await mia.connection.send('call', 'offer', noahsId);
  await noah.auth.signInWithCustomToken(hub.accounts.customToken('noah'));
  noah.transport.cut();
  await ada.connection.leave('call');
  await soon();
  expect([toNoah, toAda]).toEqual([['mia: offer'], []]);
  expect(seen).toEqual([
    ['mia'],
    ['mia', null],
    ['mia', null, null],
    ['mia', 'noah', null],
    ['mia', null],
    ['mia'],
  ]);
});

test('a channel with tokens admits only clients with a token for it', async () => {
  const hub = createHub();
  const tokens = { mia: hub.channels.token('comments', 'mia'), noah: hub.channels.token('other', 'noah') };
  hub.channels.token('likes', 'mia');
  const { connection } = openClient(hub);
  await connection.join('likes', tokens.mia);
  await connection.join('comments', tokens.mia);
  for (const token of [undefined, '', 'mia', tokens.noah])
    await expect(connection.join('comments', token)).rejects.toMatchObject({ code: 'permission-denied' });
});

test('a cloud function receives its caller, and calling an unknown function fails with "not-found"', async () => {
  const hub = createHub();
  hub.functions.greet = (data, caller, market) => {
    market.documents.set('greetings/1', { by: caller?.uid });
    return { text: `Hi ${(data as { name: string }).name}` };
  };
  const { functions } = await openSignedIn(hub, 'mia');
  expect(await functions.httpsCallable('greet')({ name: 'Noah' })).toEqual({ data: { text: 'Hi Noah' } });
  expect(hub.documents.get('greetings/1')).toEqual({ by: 'mia' });
  for (const name of ['none', 'constructor'])
    await expect(functions.httpsCallable(name)()).rejects.toMatchObject({ code: 'functions/not-found' });
});
