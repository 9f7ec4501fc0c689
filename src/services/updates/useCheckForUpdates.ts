import { getCalendars } from 'expo-localization';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { useEffect } from 'react';
import { AppState, Linking } from 'react-native';
import { cloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isDialogOpen } from '@/services/errors/openDialog';
import { isAtWork } from '@/services/media/whileAwake';
import { checkForNativeUpdates } from './checkForNativeUpdates';
import { createRestartPolicy } from './createRestartPolicy';
import { createUpdatePolicy } from './createUpdatePolicy';
import { getNativeAppVersion } from './getNativeAppVersion';
import { reloadApp } from './reloadApp';
import { restartAtRest } from './restartAtRest';

const timeZone = () => getCalendars()[0]?.timeZone;

/**
 * Keeps the app's code up to date, and sends users of an old app version to the store. Called once, by the app itself;
 * `isHomeAlone` returns whether nothing is open that a restart would close.
 */
export const useCheckForUpdates = (isHomeAlone: () => boolean) => {
  useEffect(() => {
    const version = getNativeAppVersion();
    checkForNativeUpdates(version).catch(onErrorIgnore);
    // After `reloadApp` the app opens the last link again. After `restartAtRest` it ignores that link, which is old.
    const reload = () => (wasOpenedByLink() ? reloadApp() : restartAtRest());
    const client = { check: checkForUpdateAsync, fetch: fetchUpdateAsync, reload };
    const { checkForUpdate, isWaiting } = createUpdatePolicy(client, version);
    const check = async () => {
      if (isEnabled) await checkForUpdate();
    };
    void check();

    const firstZone = timeZone();
    const { onAppState, onLink, wasOpenedByLink } = createRestartPolicy({
      // Dates keep the time zone in which the JavaScript engine started.
      isDue: () => isWaiting() || timeZone() !== firstZone,
      isAtRest: () => isHomeAlone() && !isAtWork() && !isDialogOpen(),
      restart: restartAtRest,
    });
    const following = AppState.addEventListener('change', async (state) => {
      const isRestarting = await onAppState(state).catch(onErrorIgnore);
      if (state === 'active' && !isRestarting) await check();
    });
    const links = Linking.addEventListener('url', onLink);
    const stopMessages = cloud.push?.onNotificationOpenedApp(onLink);
    return () => {
      following.remove();
      links.remove();
      stopMessages?.();
    };
  }, [isHomeAlone]);
};
