import { Platform } from 'react-native';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Returns a function that starts a new clip: from a video file in browsers, with the camera in the phone app. */
export const useAddClipNavigation = (onDone?: () => void) => {
  const navigation = useRootNavigation();
  return useCallbackWithPresentSellerOnboardingWhenNeeded(() => {
    if (Platform.OS === 'web')
      navigation.push('createKesClip', { screen: '_selectVideoForClip', params: { onDone } });
    else
      navigation.push('_camera', {
        type: 'video',
        onSelected: (videoUri, { isFromLibrary }) =>
          navigation.push('createKesClip', {
            screen: '_clipInfo',
            params: { videoUri, isUnsaved: !isFromLibrary, onDone },
          }),
      });
  });
};
