import { useLoading } from '@/components/actions/useLoading';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useUploadRovantaPostImage } from '@/flows/rovanta/form/useUploadRovantaPostImage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showAlert } from '@/services/errors/showAlert';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';

const TITLE = 'Upload Thumbnail';

export const UploadThumbnailButton = ({ onUploaded }: { onUploaded: (imageUrl: string) => void }) => {
  const navigation = useRootNavigation();
  const loading = useLoading();
  const uploadImage = useUploadRovantaPostImage();
  const onSelected = usePersistFn(async (uri: string) => {
    loading.show();
    try {
      onUploaded(await uploadImage(uri));
    } catch (failure) {
      debug.error('Failed to upload image:', failure);
      showAlert('Oops!', 'An error occurred while uploading image. Please try again later!');
    } finally {
      loading.hide();
    }
  });
  return (
    <OutlinedButton
      title={TITLE}
      onPress={() => navigation.push('_camera', { title: TITLE, type: 'photo', onSelected })}
    />
  );
};
