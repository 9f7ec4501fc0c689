import { useEffect } from 'react';
import { Platform } from 'react-native';
import type { ChatNotificationSettings } from '@/api/models/messages';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeChatDebug } from '@/services/chat/chatDebug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { memorize } from '@/services/observables/memorize';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import AppStorage from '@/services/storage/AppStorage';

const debug = makeChatDebug('settings');

type Property = keyof ChatNotificationSettings;

const alertRefusal = (failure: unknown) => {
  const { message, error } = (failure ?? {}) as { message?: string; error?: string };
  const reason = message || error || 'An error occurred while update settings';
  return Platform.OS === 'web' ? showAlert(reason) : showAlert('Error', reason);
};

/**
 * Number of changes so far. A response to a request sent before the latest change is ignored, as it would undo that
 * change on the screen.
 */
let changeCount = 0;

/** The signed-in user's notification switches: the last known ones first, then the server's. */
export const useChatSettings = () => {
  const { defaultService } = useServiceFactory();
  const userId = useCurrentUserId();
  const settings$ = AppStorage.behaviorSubject$<ChatNotificationSettings>(`${userId ?? ''}.chat-settings`);
  const [settings] = useBehaviorSubject(settings$);

  useEffect(() => {
    if (!userId) return;
    debug('fetching chat notification settings... ');
    const latestChange = changeCount;
    defaultService.chatControllerNotificationSettings().then((result) => {
      debug('server returned chat notification settings: %O', result);
      if (latestChange === changeCount) settings$.next(result);
    }, onErrorIgnore);
  }, [userId, settings$, defaultService]);

  const updateSettings = usePersistFn(async (changes: { [Name in Property]?: boolean | null }) => {
    const notificationSettingParam = Object.fromEntries(
      Object.entries(changes).filter(([, value]) => value !== null && value !== undefined),
    );
    debug('update settings with params: %o', notificationSettingParam);
    changeCount += 1;
    const latestChange = changeCount;
    const result = await defaultService.chatControllerSetNotification({ notificationSettingParam });
    if (latestChange === changeCount) settings$.next(result);
  });

  /** The switch changes immediately, and back if the request fails. */
  const updateSettingsProperty = usePersistFn(async (property: Property, value: boolean) => {
    const show = (shown: boolean) =>
      settings$.value && settings$.next({ ...settings$.value, [property]: shown });
    const before = settings$.value?.[property];
    show(value);
    try {
      await updateSettings({ [property]: value });
    } catch (failure) {
      debug.error('an error occurred while update settings: %O', failure);
      await alertRefusal(failure);
      if (before !== undefined) show(before);
    }
  });

  const updateSettingsPropertyFactory = useStableRef(() =>
    memorize((property: Property) => (value: boolean) => updateSettingsProperty(property, value)),
  );

  return { settings, updateSettings, updateSettingsProperty, updateSettingsPropertyFactory };
};
