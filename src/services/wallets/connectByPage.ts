import { askProvider } from '@/services/signIn/askProvider';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { type ConnectedWallet, WalletClosedError } from './ConnectedWallet';

interface StoredSession {
  account: string;
  chainId: number;
}

const ask = async (question: Record<string, string>) => {
  // Without a client id it is the local backend's page that opens.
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

/** The local backend's page stands in for a wallet app. One that is still connected is not asked again. */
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
