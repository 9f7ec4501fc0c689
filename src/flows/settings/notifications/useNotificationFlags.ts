import { useState } from 'react';
import { isDeepEqual } from '@/domain/basics/isDeepEqual';
import type { NotificationFlags } from '@/domain/profile/NotificationFlags';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { docDataWithIdMaybe } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useObservableWithCurrentUser } from '@/services/session/useObservableWithCurrentUser';
import { generalFlagTitles, storeFlagTitles } from './notificationFlagTitles';

const flagsOf = (privateProfile: PrivateProfile | undefined): NotificationFlags =>
  Object.fromEntries(
    [...generalFlagTitles, ...storeFlagTitles]
      .map(([flag]) => [flag, privateProfile?.[flag]])
      .filter(([, value]) => typeof value === 'boolean'),
  );

/** An editable copy of the user's flags. Edits are dropped whenever the private profile changes. */
export const useNotificationFlags = (uid: string) => {
  const privateProfile = useObservableWithCurrentUser(
    (id) => docDataWithIdMaybe(userPrivateProfileDoc(id)),
    'notification-settings-private-profile',
  );
  const [edited, setEdited] = useState<{ basis?: PrivateProfile; flags: NotificationFlags }>();
  // Compared by value, because a refused save changes the profile for a moment: once the old values are back, the edits
  // must be there again.
  const isCurrent = edited && isDeepEqual(edited.basis, privateProfile);
  const flags = isCurrent ? edited.flags : flagsOf(privateProfile);
  return {
    flags,
    isLoaded: !!privateProfile,
    flip: (flag: keyof NotificationFlags) =>
      setEdited({ basis: privateProfile, flags: { ...flags, [flag]: flags[flag] === false } }),
    save: async () => {
      await userPrivateProfileDoc(uid).set(flags, { merge: true });
      AnalyticEvents.default.userSettingsNotificationUpdated({
        upcomingShow: flags.notificationUpcomingShowDidCreate ?? false,
        twoWayStream: flags.notification2WayStreamStarted ?? false,
        watchlistSetting: flags.notificationWatchedShowStart ?? false,
      });
    },
  };
};
