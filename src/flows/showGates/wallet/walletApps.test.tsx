import { EventEmitter } from 'node:events';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { WalletClosedError } from '@/services/wallets/ConnectedWallet';
import { connectWalletApp } from '@/services/wallets/connectWalletApp';
import { WalletAppChooser } from './WalletAppChooser';

jest.mock('@/services/environment', () => {
  const actual = jest.requireActual('@/services/environment');
  return {
    ...actual,
    localBackendUrl: '',
    appEnvironment: { ...actual.appEnvironment, walletConnectProjectId: 'project' },
  };
});
const mockInit = jest.fn(async (_options: object) => client);
jest.mock('@walletconnect/sign-client', () => ({ SignClient: { init: mockInit } }));
const opened = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const URI = 'wc:topic@2?symKey=abc';
const sessionWith = (accounts: string[], lifetime = 3600) => ({
  topic: 'topic',
  expiry: Date.now() / 1000 + lifetime,
  namespaces: { eip155: { accounts } },
  peer: { metadata: { redirect: { native: 'rainbow://' } } },
});
let sessions: object[] = [];
/** Answers or refuses the latest request to the wallet. */
let wallet: { answer(value: unknown): void; refuse(failure: object): void };
const askWallet = () =>
  new Promise((answer, refuse) => {
    wallet = { answer, refuse };
  });
const client = Object.assign(new EventEmitter(), {
  session: { getAll: () => sessions },
  connect: async () => ({ uri: URI, approval: askWallet }),
  request: jest.fn(askWallet),
  disconnect: jest.fn(async (_params: object) => {}),
});

/** Opens the chooser. `outcome` resolves to the wallet, or to the error. */
const connect = async () => {
  const outcome = connectWalletApp().catch((failure) => failure);
  await screen.findByText('Choose your wallet app');
  return { outcome };
};
const press = (title: string) => act(async () => void fireEvent.press(screen.getByText(title)));

beforeEach(() => {
  sessions = [];
  for (const mock of [opened, alert, client.request, client.disconnect]) mock.mockClear();
  opened.mockResolvedValue(true);
  render(<WalletAppChooser />);
});

test('the chosen wallet app connects, signs and is disconnected', async () => {
  const { outcome } = await connect();
  expect(mockInit.mock.calls).toMatchObject([
    [{ projectId: 'project', metadata: { redirect: { native: 'kestrix://' } } }],
  ]);
  opened.mockRejectedValueOnce(new Error('No app for this address'));
  await press('MetaMask');
  expect(alert.mock.lastCall?.[0]).toBe('MetaMask is not installed on this device.');
  await press('Rainbow');
  expect(opened).toHaveBeenLastCalledWith('rainbow://wc?uri=wc%3Atopic%402%3FsymKey%3Dabc');
  await act(async () => wallet.answer(sessionWith(['eip155:137:0xb0b', 'eip155:1:0xa11'])));
  expect(screen.queryByText('Choose your wallet app')).toBeNull();
  const connected = await outcome;
  expect(connected).toMatchObject({ chainId: 1, accounts: ['0xa11'] });

  opened.mockClear();
  const signature = connected.signMessage('hé', '0xa11');
  expect(client.request).toHaveBeenCalledWith({
    topic: 'topic',
    chainId: 'eip155:1',
    request: { method: 'personal_sign', params: ['0x68c3a9', '0xa11'] },
  });
  expect(opened).not.toHaveBeenCalled();
  client.emit('session_request_sent');
  expect(opened.mock.calls).toEqual([['rainbow://']]);
  wallet.answer('0x5167');
  expect(await signature).toBe('0x5167');

  await connected.end();
  expect(client.disconnect.mock.calls).toMatchObject([[{ topic: 'topic' }]]);
});

test.each([
  ['the chooser is closed', () => press('Cancel')],
  ['the user leaves the gate', () => screen.unmount()],
  ['the wallet refuses', () => act(async () => wallet.refuse({ code: 5000, message: 'User rejected.' }))],
])('connecting a wallet counts as cancelled if %s', async (_, backOut) => {
  sessions = [sessionWith(['eip155:1:0x01d'], -1)];
  const { outcome } = await connect();
  await backOut();
  expect(await outcome).toBeInstanceOf(WalletClosedError);
});

test('a wallet that connects after the chooser was closed is disconnected', async () => {
  await connect();
  await press('Cancel');
  await act(async () => wallet.answer(sessionWith(['eip155:1:0xa11'])));
  expect(client.disconnect).toHaveBeenCalledTimes(1);
});

test('a stored session is reused, and can end while a signature is still pending', async () => {
  sessions = [sessionWith(['eip155:5:0xa11'])];
  const connected = await connectWalletApp();
  expect(connected).toMatchObject({ chainId: 5, accounts: ['0xa11'] });
  const signature = connected.signMessage('hi', '0xa11').catch((failure) => failure);
  client.disconnect.mockRejectedValueOnce(new Error('No matching key'));
  await connected.end();
  expect(await signature).toBeInstanceOf(WalletClosedError);
});
