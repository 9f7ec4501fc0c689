import { useCallback } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { useShare } from '@/appComponents/sharing/useShare';
import { useFetch } from '@/services/async/useFetch';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { ShareInput } from './ShareInput';

/** The user's referral link, which is the address of their own profile. */
export const WiredShareInput = () => {
  const { linkServiceHelper } = useServiceFactory();
  const share = useShare();
  const profile = useCurrentUserProfile();
  const profileId = profile?.id;
  const store = useStore(profileId, null);
  const [{ result: link = '' }] = useFetch(
    useCallback(
      async () => profileId && linkServiceHelper.createShareRawLink({ type: 'profile', profileId }),
      [linkServiceHelper, profileId],
    ),
  );
  return (
    <ShareInput
      value={link}
      onShare={() =>
        profile && share({ target: { type: 'profile', profile, store: store?.name ? store : undefined } })
      }
    />
  );
};
