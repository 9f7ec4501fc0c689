import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { openChatGateway } from '@backend/server/chatGateway';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { filter } from 'rxjs';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';
import { useChatGatewayContext } from './ChatGatewayContext';
import { ChatGatewayContextProvider } from './ChatGatewayContextProvider';
import { useChatGatewayEvent } from './useChatGatewayEvent';

const NIGHT = 8 * 3_600_000;

const hub = createHub();
const client = provideCloud(openClient(hub));
const http = createServer();
const lines: Socket[] = [];
const gateway = openChatGateway(http, hub.accounts);

const heard = jest.fn();
const useTalk = () => {
  useChatGatewayEvent(SocketEvent.NewMsg, heard, 'talk');
  return useChatGatewayContext();
};

beforeAll(async () => {
  http.on('connection', (line) => lines.push(line)).listen(0, '127.0.0.1');
  await once(http, 'listening');
  const { port } = http.address() as AddressInfo;
  jest.replaceProperty(appEnvironment, 'chatGatewayWsEndpoint', `http://127.0.0.1:${port}`);
});
afterAll(() => gateway.close());

test('a connection that died while Android paused the timers is replaced soon after the app returns to the foreground', async () => {
  const following = jest.spyOn(AppState, 'addEventListener');
  const tell = (state: AppStateStatus) => {
    for (const [, listener] of following.mock.calls) (listener as (state: AppStateStatus) => void)(state);
  };
  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const { result, unmount } = renderHook(useTalk, { wrapper: ChatGatewayContextProvider });
  const { status$ } = result.current;
  await waitFor(() => expect(status$.value).toBe('connected'));
  const lost = jest.fn();
  status$.pipe(filter((status) => status === 'disconnected')).subscribe(lost);

  tell('background');
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  tell('active');
  await waitFor(() => expect([lost.mock.calls.length, status$.value]).toEqual([1, 'connected']), {
    timeout: 10_000,
  });
  now.mockRestore();
  unmount();
});

test('messages arrive after the device has slept all night, and a short break sends no new token', async () => {
  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const listened = jest.fn();
  const { result } = renderHook(useTalk, { wrapper: ChatGatewayContextProvider });
  result.current.listening$.subscribe(listened);
  const hear = (text: string) =>
    waitFor(
      () => {
        gateway.send('ann', SocketEvent.NewMsg, { text });
        expect(heard).toHaveBeenLastCalledWith({ text });
      },
      { timeout: 4000 },
    );
  const loseLine = async () => {
    act(client.transport.cut);
    act(client.transport.mend);
    await act(() => sleep(100));
  };
  await hear('Good night');
  await loseLine();
  expect(listened).toHaveBeenCalledTimes(1);

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + NIGHT);
  for (const line of lines) line.destroy();
  await loseLine();
  await hear('Good morning');
});
