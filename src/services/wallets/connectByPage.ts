import { askProvider } from '@/services/signIn/askProvider';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { type ConnectedWallet, WalletClosedError } from './ConnectedWallet';

interface StoredSession {
  account: string;
  chainId: number;
}

const ask = async (question: Record<string, string>) => {
  // An empty client id opens the local backend's page.
  const answer = await askProvider({ id: 'wallet', page: '', clientId: '' }, question);
  if (!answer) throw new WalletClosedError('User close QRCode Modal');
  return answer;
};

const askForAccount = async (): Promise<StoredSession> => {
  const answer = await ask({});
  const account = answer.get('account');
  if (!account) throw new Error('The wallet has not told its address.');
  const session = { account, chainId: Number(answer.get('chainId')) };
  await AppStorage.storeJSONData(Key.WalletSession, session);
  return session;
};

/** Connects through a page of the local backend, which replaces a wallet app. Reuses a connection that still exists. */
export const connectByPage = async (): Promise<ConnectedWallet> => {
  const stored = await AppStorage.getJSONData<StoredSession>(Key.WalletSession);
  const { account, chainId } = stored ?? (await askForAccount());
  return {
    chainId,
    accounts: [account],
    signMessage: async (message, address) =>
      (await ask({ message, account: address })).get('signature') ?? '',
    end: () => AppStorage.removeData(Key.WalletSession),
  };
};
