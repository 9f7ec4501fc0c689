import { StackActions } from '@react-navigation/native';
import { useUserProfileHandler } from '@/appComponents/commonActions/useUserProfileHandler';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { isKesClipVideo } from '@/domain/anyVideo/anyVideoRights';
import type { Profile } from '@/domain/profile/Profile';

/** Opens the given profile, or by default that of the person in the video. */
export const useOpenAnyVideoPrimaryProfile = (video: AnyVideo, profile?: Profile) => {
  const navigation = useRootNavigation();
  const { onPress } = useUserProfileHandler({
    profile: profile ?? anyVideoInfo(video).primaryProfile,
    target: 'profile',
    scene: isKesClipVideo(video) ? 'video_clip_page' : 'video_feed_page',
    hideFloatingCanvas: true,
    handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
  });
  return onPress;
};
