import { openProviderPage } from '@/services/signIn/openProviderPage';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { type ConnectedWallet, WalletClosedError } from './ConnectedWallet';

interface StoredSession {
  account: string;
  chainId: number;
}

const openWallet = async (params: Record<string, string>) => {
  // An empty client id opens the local backend's page.
  const result = await openProviderPage({ id: 'wallet', page: '', clientId: '' }, params);
  if (!result) throw new WalletClosedError('User close QRCode Modal');
  return result;
};

const requestAccount = async (): Promise<StoredSession> => {
  const result = await openWallet({});
  const account = result.get('account');
  if (!account) throw new Error('The wallet has not told its address.');
  const session = { account, chainId: Number(result.get('chainId')) };
  await AppStorage.storeJSONData(Key.WalletSession, session);
  return session;
};

/** Connects through a page of the local backend, which replaces a wallet app. Reuses a connection that still exists. */
export const connectByPage = async (): Promise<ConnectedWallet> => {
  const stored = await AppStorage.getJSONData<StoredSession>(Key.WalletSession);
  const { account, chainId } = stored ?? (await requestAccount());
  return {
    chainId,
    accounts: [account],
    signMessage: async (message, address) =>
      (await openWallet({ message, account: address })).get('signature') ?? '',
    end: () => AppStorage.removeData(Key.WalletSession),
  };
};
