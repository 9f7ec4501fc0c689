import { useEffect, useMemo, useState } from 'react';
import { firstValueFrom } from 'rxjs';
import { useAppContext } from '@/appComponents/AppContext';
import type { ProfileReference } from '@/appComponents/profileReference/ProfileReference';
import { profileFromReference$ } from '@/appComponents/profileReference/profileFromReference$';
import { useProfileFromReference } from '@/appComponents/profileReference/useProfileFromReference';
import { useLeaveFailedPage } from '@/components/navigation/useLeaveFailedPage';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** A preview shows the edited texts, but the stored picture. */
const withEdits = (profile: Profile, preview?: ProfilePreview): Profile => {
  if (!preview) return profile;
  if (preview.type === 'store') return { ...profile, storeFrontName: preview.name };
  const { username, firstName, lastName, bio } = preview;
  return { ...profile, username, firstName, lastName, bio };
};

/** The page's profile, as it was when the page opened. Also adds sellers to the visitor's recently viewed ones. */
export const useLoadProfile = (reference: ProfileReference, preview?: ProfilePreview) => {
  const { currentProfileId$ } = useAppContext();
  const { userServiceHelper } = useServiceFactory();
  const leave = useLeaveFailedPage();
  const [profile, setProfile] = useState(useProfileFromReference(reference));

  const load = usePersistFn(async (wanted: ProfileReference, isCurrent: () => boolean) => {
    try {
      const loaded = await firstValueFrom(profileFromReference$(wanted));
      if (!isCurrent()) return;
      if (!loaded) throw new Error(`user profile (${JSON.stringify(wanted)}) not found`);
      currentProfileId$.next(loaded.id);
      setProfile(loaded);
      if (isSellerProfile(loaded) && loaded.id !== currentUserId())
        void userServiceHelper.reportRecentlyViewedSeller(loaded.id);
    } catch (failure) {
      if (!isCurrent()) return;
      onErrorAlert(failure);
      leave();
    }
  });
  useEffect(() => {
    let isCurrent = true;
    void load(reference, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [reference, load]);

  return useMemo(() => profile && withEdits(profile, preview), [profile, preview]);
};
