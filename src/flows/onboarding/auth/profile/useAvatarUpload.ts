import { useOnPromise } from '@/components/actions/useOnPromise';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';
import { usePickAndUploadAsset } from '@/services/uploads/usePickAndUploadAsset';
import { useTakeANewImage } from '@/services/uploads/useTakeANewImage';

/** Lets the user choose or take a profile picture, and saves it to the profile once it is uploaded. */
export const useAvatarUpload = () => {
  const linkId = useCurrentShareLinkId();
  const library = usePickAndUploadAsset('photo');
  const camera = useTakeANewImage();

  const saveAvatar = async (type: 'photo_upload' | 'take_photo', avatarUrl: string | undefined) => {
    const uid = currentUserId();
    if (!avatarUrl || !uid) return;
    await userProfileDoc(uid).set({ avatar: avatarUrl }, { merge: true });
    AnalyticEvents.default.onboardingSignupAvatarPhotoPicked({ linkId, avatarUrl, type });
  };
  const upload = useOnPromise(async () => saveAvatar('photo_upload', await library.onPress()));
  const takePhoto = useOnPromise(async () => saveAvatar('take_photo', await camera.onPress()));
  return { upload, takePhoto };
};
