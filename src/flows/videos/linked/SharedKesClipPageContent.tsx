import { CommonActions, useIsFocused } from '@react-navigation/native';
import { Suspense, useEffect, useRef } from 'react';
import { useUserProfileHandlerFactory } from '@/appComponents/commonActions/useUserProfileHandlerFactory';
import { useProfileFromReference } from '@/appComponents/profileReference/useProfileFromReference';
import { LinkLoading } from '@/components/navigation/LinkLoading';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { getVideoClipInfo } from '@/services/videos/clipsApi';
import { LinkedVideo } from './LinkedVideo';
import { type ClipAddress, loadLinkedClip } from './loadLinkedClip';

/**
 * Closes this page, and opens the clip on the seller's profile instead. While another page covers this one, it waits
 * until the user comes back.
 */
const OpenClipInProfile = ({ sellerId, clipId }: ClipAddress) => {
  const profile = useProfileFromReference({ type: 'uid', uid: sellerId });
  const navigation = useRootNavigation();
  const leave = useSafeNavBack({ fallbackToHome: true });
  const open = useUserProfileHandlerFactory({
    target: 'profile',
    initialTab: 'Clips',
    initialNavigateTarget: { target: 'videoClip', clipId },
    handle: ({ type, params }) => navigation.dispatch(CommonActions.navigate(type, params)),
  });
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isFocused || hasLeft.current) return;
    hasLeft.current = true;
    leave();
    // Not cleared on unmount: this page has closed by then, and the profile must open all the same.
    setTimeout(() => open(profile), 10);
  }, [isFocused, leave, open, profile]);
  return null;
};

const SharedKesClipPageContent = (address: ClipAddress) =>
  featureFlags.sharedVideoClipOpenInProfile ? (
    <Suspense fallback={<LinkLoading />}>
      <OpenClipInProfile {...address} />
    </Suspense>
  ) : (
    <LinkedVideo
      backgroundColor="#111"
      name={`${address.sellerId}/${address.clipId}`}
      load={() =>
        loadLinkedClip(getVideoClipInfo, address, 'Video clip does not exist or has been deleted permanently')
      }
    />
  );
export default SharedKesClipPageContent;
