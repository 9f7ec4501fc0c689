import AsyncStorage from '@react-native-async-storage/async-storage';
import { makeDebug } from '@/services/debug';
import { isUnconfirmedRequestKey, unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import { Key, scopedKey } from '@/services/storage/AppStorage';
import { DEBUG_FLAG_PREFIX } from './debugFlagPrefix';
import { safeMarkDevFlag } from './safeMarkDevFlag';

const debug = makeDebug('clear-storage', safeMarkDevFlag(false));

/** The full storage keys, including the scope of those that have one. */
const keptKeys = new Set([
  scopedKey(Key.NewOnboardingHasCompletion),
  scopedKey(Key.NewOnboardingProgress),
  scopedKey(Key.PlayedIntroVideo),
  scopedKey(Key.CampaignPersistent),
  scopedKey(Key.AnonymousVideoFeedsSessionId),
  Key.DailyLaunchCount,
  Key.AskedOnboardingSteps,
  Key.AndroidNotificationPermissionStatus,
  // Signing out has already removed the previous user's entry: this one belongs to a user who has signed in since.
  Key.LocalBackendUser,
]);
const isKept = (key: string) => keptKeys.has(key) || isUnconfirmedRequestKey(key);

/** On sign-out: clears this device's storage, except debug flags, `keptKeys` and requests with an unseen result. */
export const clearAsyncStorageExceptDebugFlags = async () => {
  const keys = await AsyncStorage.getAllKeys();
  const removed = keys.filter((key) => !key.startsWith(DEBUG_FLAG_PREFIX) && !isKept(key));
  for (const key of keys)
    debug('%O', {
      key,
      isDebugFlag: key.startsWith(DEBUG_FLAG_PREFIX),
      isKept: isKept(key),
      isRemoved: removed.includes(key),
    });
  debug('will remove async storage keys: ', removed);
  await AsyncStorage.multiRemove(removed);
  await unconfirmedRequests.forgetSeen();
};
