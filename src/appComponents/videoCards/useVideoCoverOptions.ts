import { Platform } from 'react-native';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';

const platform = Platform.OS === 'android' || Platform.OS === 'ios' ? Platform.OS : 'web';

/** What the operators want the covers of videos to be on this platform. */
export const useVideoCoverOptions = () => {
  const { video_cover: cover = {} } = useVideoConfig();
  return {
    coverType: cover[platform],
    imageCoverType: cover.image_cover_type,
    withImageCoverBg: cover.with_image_cover_bg,
  };
};
