import type { SignClient } from '@walletconnect/sign-client';
import { applicationId } from 'expo-application';
import { getRandomValues } from 'expo-crypto';
import { Platform } from 'react-native';
import { memoize } from '@/services/async/memoize';
import { appEnvironment } from '@/services/environment';
import { walletReturnAddress } from './walletReturnAddress';

export type WalletClient = InstanceType<typeof SignClient>;

/**
 * The one client of the wallet-connection protocol, for the phone app. It keeps its sessions in the device's storage.
 */
export const openWalletClient = memoize(async (): Promise<WalletClient> => {
  const { walletConnectProjectId: projectId, url } = appEnvironment;
  if (!projectId) throw new Error('This build of the app cannot connect a wallet.');
  // The client needs these globals: a random source for its keys, and the data that identifies the app to the relay.
  globalThis.crypto ??= { getRandomValues } as Crypto;
  Object.assign(globalThis, { Platform, Application: { applicationId } });
  const { SignClient } = await import('@walletconnect/sign-client');
  return SignClient.init({
    projectId,
    telemetryEnabled: false,
    metadata: {
      name: 'Zezozoredaz',
      description: 'Live shopping',
      url,
      icons: [],
      redirect: { native: walletReturnAddress() },
    },
  });
});
