import { Linking } from 'react-native';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { type ConnectedWallet, WalletClosedError } from './ConnectedWallet';
import { openWalletClient, type WalletClient } from './openWalletClient';
import { throwWalletFailure } from './throwWalletFailure';
import { toHex } from './toHex';
import { walletPairing$ } from './walletPairing$';

type Session = ReturnType<WalletClient['session']['get']>;

const MAIN_NETWORK = 'eip155:1';
const USER_DISCONNECTED = { code: 6000, message: 'User disconnected.' };

const disconnect = (client: WalletClient, { topic }: Session) =>
  // The wallet may have ended the session first.
  client.disconnect({ topic, reason: USER_DISCONNECTED }).catch(onErrorIgnore);

const pair = async (client: WalletClient) => {
  const { uri = '', approval } = await client.connect({
    optionalNamespaces: { eip155: { chains: [MAIN_NETWORK], methods: ['personal_sign'], events: [] } },
  });
  const approved = approval().catch(throwWalletFailure);
  return new Promise<Session>((resolve, reject) => {
    const close = () => {
      reject(new WalletClosedError('User close QRCode Modal'));
      // If the owner approves after all, disconnect the wallet: it must not stay connected unnoticed.
      approved.then((session) => disconnect(client, session), onErrorIgnore);
    };
    walletPairing$.next({ uri, close });
    approved.then(resolve, reject);
  }).finally(() => walletPairing$.next(null));
};

/** Accounts look like "eip155:1:0x…". Uses those on the main network, or else those on the first account's network. */
const accountsOf = ({ namespaces }: Session) => {
  const all = Object.values(namespaces).flatMap(({ accounts }) => accounts);
  const chain = all.some((account) => account.startsWith(`${MAIN_NETWORK}:`)) ? '1' : all[0]?.split(':')[1];
  const accounts = all
    .map((account) => account.split(':'))
    .flatMap(([, onChain, address]) => (onChain === chain && address ? address : []));
  return { chainId: Number(chain), accounts };
};

/** Connects a wallet app on this phone. Reuses a connection that is still open. */
export const connectByProtocol = async (): Promise<ConnectedWallet> => {
  const client = await openWalletClient();
  const session =
    client.session.getAll().find(({ expiry }) => expiry * 1000 > Date.now()) ?? (await pair(client));
  const { topic, peer } = session;
  let stopWaiting: (() => void) | undefined;

  const showWallet = () => {
    const address = peer.metadata.redirect?.native ?? peer.metadata.redirect?.universal;
    if (address) Linking.openURL(address).catch(onErrorIgnore);
  };
  return {
    ...accountsOf(session),
    signMessage: (message, address) =>
      new Promise<string>((resolve, reject) => {
        stopWaiting = () => reject(new WalletClosedError('The wallet was disconnected.'));
        // Open the wallet only after the request was sent: a phone cuts the connections of an app in the background.
        client.once('session_request_sent', showWallet);
        const request = { method: 'personal_sign', params: [toHex(message), address] };
        client
          .request<string>({ topic, chainId: MAIN_NETWORK, request })
          .catch(throwWalletFailure)
          .then(resolve, reject);
      }).finally(() => client.off('session_request_sent', showWallet)),
    end: async () => {
      stopWaiting?.();
      await disconnect(client, session);
    },
  };
};
