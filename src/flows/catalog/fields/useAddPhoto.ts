import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useHasPage } from '@/components/navigation/useHasPage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { usePickAsset } from '@/services/uploads/usePickAsset';

/** Asks for a photo: of the camera page where this build has one, else of the device's library. */
export const useAddPhoto = (onSelected: (uri: string) => void) => {
  const navigation = useAppModalNavigation();
  const hasPage = useHasPage();
  const pickAsset = usePickAsset('photo');
  const pick = async () => {
    const asset = await pickAsset();
    if (!asset.cancelled) onSelected(asset.uri);
  };
  return () =>
    hasPage('_camera')
      ? navigation.push('_camera', { title: 'Add Image', type: 'photo', skipConfirmation: true, onSelected })
      : pick().catch(onErrorAlert);
};
