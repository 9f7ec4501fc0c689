import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { useEffect } from 'react';
import { AppState, Linking } from 'react-native';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { checkForNativeUpdates } from './checkForNativeUpdates';
import { createUpdatePolicy } from './createUpdatePolicy';
import { getNativeAppVersion } from './getNativeAppVersion';
import { reloadApp } from './reloadApp';

/** Keeps the app's code, and on request the application itself, up to date. The app does it, once. */
export const useCheckForUpdates = () => {
  useEffect(() => {
    const version = getNativeAppVersion();
    checkForNativeUpdates(version).catch(onErrorIgnore);
    if (!isEnabled) return;
    const client = { check: checkForUpdateAsync, fetch: fetchUpdateAsync, reload: reloadApp };
    const policy = createUpdatePolicy(client, version);
    void policy.checkForUpdate();
    const following = AppState.addEventListener('change', (state) => {
      policy.onAppState(state).catch(onErrorIgnore);
    });
    const links = Linking.addEventListener('url', policy.onLink);
    return () => {
      following.remove();
      links.remove();
    };
  }, []);
};
