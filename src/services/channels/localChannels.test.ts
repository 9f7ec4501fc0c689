import { createHub } from '@backend/hub/hub';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { directTransport } from '@/services/cloud/local/directTransport';
import { createLocalCloud } from '@/services/cloud/local/localCloud';
import { localChannels } from './localChannels';

test('a channel delivers messages from others and from the server to devices that may join it', async () => {
  const hub = createHub();
  const token = hub.channels.token('comments', 'device-1');
  const other = createLocalCloud(directTransport(hub)).connection;
  const heardByOther: string[] = [];
  other.onMessage(({ text }) => heardByOther.push(text));
  shareLocalConnection(createLocalCloud(directTransport(hub)).connection);

  const channels = localChannels();
  const heard: [string, string][] = [];
  const stopListening = channels.onMessage((channel, text) => heard.push([channel, text]));
  await expect(channels.join('comments')).rejects.toThrow('No valid token');
  await channels.login('device-1', token);
  await channels.join('comments');
  await channels.join('free');
  await other.join('free');

  await channels.send('free', 'from me');
  await other.send('free', 'from another');
  hub.channels.publish('comments', { content: 'from the server' });
  await channels.leave('free');
  await other.send('free', 'too late');
  expect(heard).toEqual([
    ['free', 'from another'],
    ['comments', '{"content":"from the server"}'],
  ]);
  expect(heardByOther).toEqual(['from me']);

  stopListening();
  hub.channels.publish('comments', {});
  await channels.leave('comments');
  expect(heard).toHaveLength(2);
});
