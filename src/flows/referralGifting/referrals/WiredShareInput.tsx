import { useCallback } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useShare } from '@/appComponents/sharing/useShare';
import { useFetch } from '@/services/async/useFetch';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { ShareInput } from './ShareInput';

/** The user's referral link, which is the URL of their own profile. */
export const WiredShareInput = () => {
  const { linkServiceHelper } = useServiceFactory();
  const share = useShare();
  const presentLogin = usePresentLogin();
  const profile = useCurrentUserProfile();
  const profileId = profile?.id;
  const store = useStore(profileId, null);
  const [{ result: link = '' }] = useFetch(
    useCallback(
      async () => profileId && linkServiceHelper.createShareRawLink({ type: 'profile', profileId }),
      [linkServiceHelper, profileId],
    ),
  );
  const shareLink = () => {
    if (!currentUserId()) presentLogin().catch(onErrorIgnore);
    else if (profile) share({ target: { type: 'profile', profile, store: store?.name ? store : undefined } });
  };
  return <ShareInput value={link} onShare={shareLink} />;
};
