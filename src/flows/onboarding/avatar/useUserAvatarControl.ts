import { useState } from 'react';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { usePickAndUploadAsset } from '@/services/uploads/usePickAndUploadAsset';
import { useTakeANewImage } from '@/services/uploads/useTakeANewImage';

interface Attempt {
  /** URL of the last picture that was uploaded. */
  avatar?: string;
  type?: 'photo_upload' | 'take_photo';
}

/** The picture of a new user, chosen from the library or taken now. */
export const useUserAvatarControl = () => {
  const [{ avatar, type }, setAttempt] = useState<Attempt>({});
  const library = usePickAndUploadAsset('photo');
  const camera = useTakeANewImage();

  const attempt =
    (way: NonNullable<Attempt['type']>, upload: () => Promise<string | undefined>) => async () => {
      try {
        const avatarUrl = await upload();
        AnalyticEvents.default.newOnboardingSignupAvatarPhotoPicked({ avatarUrl, type: way });
        setAttempt((last) => ({ avatar: avatarUrl ?? last.avatar, type: way }));
      } catch (failure) {
        onErrorAlert(failure);
      }
    };
  return {
    avatar,
    type,
    isUploadingChosenImage: library.loading,
    isUploadingTakenImage: camera.loading,
    onUploadPhoto: attempt('photo_upload', library.onPress),
    onTakePhoto: attempt('take_photo', camera.onPress),
  };
};
