import { useCallback } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useShare } from '@/appComponents/sharing/useShare';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useFetch } from '@/services/async/useFetch';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { ShareInput } from './ShareInput';

/** The user's referral link. Its parameter `c` tells the server who has invited a new user. */
export const WiredShareInput = () => {
  const { linkServiceHelper } = useServiceFactory();
  const share = useShare();
  const presentLogin = usePresentLogin();
  const profile = useCurrentUserProfile();
  const profileId = profile?.id;
  const store = useStore(profileId, null);
  const [{ result: link = '' }, refetch] = useFetch(
    useCallback(async () => {
      if (!profileId) return undefined;
      const target = { type: 'profile', profileId } as const;
      // Without the id, new users who open the URL would not count as referrals.
      const { id } = await linkServiceHelper.createShareDynamicLink(target);
      return linkServiceHelper.createShareRawLink(target, { extraQuery: { c: id } });
    }, [linkServiceHelper, profileId]),
  );
  useOnPageReturn(() => link || refetch());
  const shareLink = () => {
    if (!currentUserId()) presentLogin().catch(onErrorIgnore);
    else if (profile) share({ target: { type: 'profile', profile, store: store?.name ? store : undefined } });
  };
  return <ShareInput value={link} onShare={shareLink} />;
};
