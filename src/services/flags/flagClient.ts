import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StatsigClient } from '@statsig/js-client';
import type { StatsigExperiment } from '@/domain/flags/StatsigExperimentsType';
import type { StatsigGate } from '@/domain/flags/StatsigGatesType';
import { sleep } from '@/services/async/sleep';
import { appEnvironment, localBackendUrl } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { storedId } from '@/services/identity/storedId';
import { type FlagUser, installationUser } from './flagUsers';

/** In ms. The longest wait for the flag service. Flags that are unknown by then have their default value. */
const LONGEST_WAIT = 1000;

const networkConfig = () => {
  if (appEnvironment.statsigSdkKey) return undefined;
  if (!localBackendUrl) return { preventAllNetworkTraffic: true };
  // The package reports its own errors to a separate URL, which `api` doesn't change.
  return { api: `${localBackendUrl}/v1`, sdkExceptionUrl: `${localBackendUrl}/v1/sdk_exception` };
};

let client: StatsigClient | undefined;
let clientUser: FlagUser | undefined;
let stableId: string | undefined;

/** The service counts devices by this id, whoever is signed in. */
const withStableId = (user: FlagUser) => ({ ...user, customIDs: { stableID: stableId } });

const open = async () => {
  const [sdk, user, stored] = await Promise.all([
    import('@statsig/js-client'),
    installationUser(),
    storedId(AsyncStorage, 'com.kestrix.flags.stable-id'),
  ]);
  stableId = stored.id;
  clientUser = user;
  client = new sdk.StatsigClient(appEnvironment.statsigSdkKey || 'client-local', withStableId(user), {
    networkConfig: networkConfig(),
    environment: { tier: appEnvironment.env },
    loggingEnabled: 'disabled',
    disableStatsigEncoding: !appEnvironment.statsigSdkKey,
    logLevel: sdk.LogLevel.None,
  });
  await client.initializeAsync({ timeoutMs: LONGEST_WAIT });
};
let opening: Promise<void> | undefined;
let waiting: Promise<void> | undefined;

const opened = () => {
  opening ??= open().catch(onErrorIgnore);
  return opening;
};

export const flagClient = {
  /** Resolves once the flags are loaded, or after `LONGEST_WAIT`. */
  open: () => {
    waiting ??= Promise.race([opened(), sleep(LONGEST_WAIT)]);
    return waiting;
  },
  updateUser: async (user: FlagUser) => {
    await opened();
    if (user === clientUser) return;
    clientUser = user;
    await client?.updateUserAsync(withStableId(user), { timeoutMs: LONGEST_WAIT });
  },
  checkGate: (gate: StatsigGate) => client?.checkGate(gate) ?? false,
  getExperiment: (experiment: StatsigExperiment): Record<string, unknown> =>
    client?.getExperiment(experiment).value ?? {},
  getStableID: () => stableId,
};
