import { Platform } from 'react-native';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';

const platform = Platform.OS === 'android' || Platform.OS === 'ios' ? Platform.OS : 'web';

/** The public config's settings for video covers on this platform. */
export const useVideoCoverOptions = () => {
  const { video_cover: cover = {} } = useVideoConfig();
  return {
    coverType: cover[platform],
    imageCoverType: cover.image_cover_type,
    withImageCoverBg: cover.with_image_cover_bg,
  };
};
