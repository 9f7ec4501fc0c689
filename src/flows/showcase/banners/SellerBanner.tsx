import type { StyleProp, ViewStyle } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStreamUser } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { WiredStoreBanner } from './WiredStoreBanner';

const HOST_SCENE = 'showcase_live_host_username';
const GUEST_SCENE = 'showcase_live_guest_username';

export type StreamerTarget = 'primary' | 'secondary';

const profileOf = (streamer: LiveStreamUser | null | undefined): Profile | undefined =>
  streamer ? { ...streamer.profile, id: streamer.userId } : undefined;

const namedBy = (show: CurrentShow, target: StreamerTarget) => {
  if (show.type !== 'liveShow') return { profile: showInfo(show).seller };
  const { primary, secondary } = show.liveStream;
  const [profile, other] = target === 'primary' ? [primary, secondary] : [secondary, primary];
  return {
    profile: profileOf(profile),
    other: profileOf(other),
    scene: target === 'primary' ? HOST_SCENE : GUEST_SCENE,
  };
};

/** Returns a function that ends the call between a show's host and guest, or undefined if the user isn't in one. */
const useEndCall = (show: CurrentShow) => {
  const me = useCurrentUserId();
  const { livestreamsService } = useServiceFactory();
  if (show.type !== 'liveShow' || !show.liveStream.secondary) return undefined;
  const { id: liveStreamId, primary, secondary } = show.liveStream;
  if (!me || ![primary.userId, secondary.userId].includes(me)) return undefined;
  return () => {
    livestreamsService.liveStreamApiControllerEndTwoWayStream({ liveStreamId }).catch(onErrorAlert);
  };
};

interface SellerBannerProps {
  style?: StyleProp<ViewStyle>;
  isShowAvatars?: boolean;
  /** The streamer whose name is shown in a live show. */
  liveShowTargetType?: StreamerTarget;
  hideSecondary?: boolean;
  hideTwoWayStreamControl?: boolean;
}

/** Shows the name of the current show's seller. */
export const SellerBanner = ({
  style,
  isShowAvatars,
  liveShowTargetType = 'primary',
  hideSecondary,
  hideTwoWayStreamControl,
}: SellerBannerProps) => {
  const show = useCurrentShow();
  const { profile, other, scene } = namedBy(show, liveShowTargetType);
  const endCall = useEndCall(show);
  const openProfile = useOpenUserProfile({ profile });
  if (!profile) return null;
  return (
    <WiredStoreBanner
      style={style}
      profile={profile}
      secondaryProfile={hideSecondary ? undefined : other}
      isShowAvatars={isShowAvatars}
      scene={HOST_SCENE}
      onPressedClose={hideTwoWayStreamControl ? undefined : endCall}
      onPress={() => openProfile({ scene })}
    />
  );
};
