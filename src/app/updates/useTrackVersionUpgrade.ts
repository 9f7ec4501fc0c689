import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect } from 'react';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { parseVersionPlain } from '@/services/updates/versions';

const SEEN_VERSION = 'com.kestrix.app.version';

const isSameRelease = (seen: string, current: string) => {
  const [a, b] = [parseVersionPlain(seen), parseVersionPlain(current)];
  return a?.major === b?.major && a?.minor === b?.minor;
};

const compareWithLastStart = async () => {
  const { version } = appEnvironment;
  const seen = await AsyncStorage.getItem(SEEN_VERSION);
  if (seen === version) return;
  await AsyncStorage.setItem(SEEN_VERSION, version);
  if (seen === null || isSameRelease(seen, version)) return;
  const { presentNewVersion } = await import('./presentNewVersion');
  presentNewVersion();
};

/** Offers the list of changes once after a larger update. */
export const useTrackVersionUpgrade = () => {
  useEffect(() => {
    compareWithLastStart().catch(onErrorIgnore);
  }, []);
};
