import { use } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useFollowUser } from '@/appComponents/follow/useFollowUser';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AnyVideoAction } from './AnyVideoActionButton';
import { LiveStreamContext, LiveStreamProvider } from './LiveStreamProvider';
import { useOpenAnyVideoPrimaryProfile } from './useOpenAnyVideoPrimaryProfile';

interface AnyVideoAvatarProps {
  video: AnyVideo;
  style?: StyleProp<ViewStyle>;
}

/** The avatar of the person in the video. Opens their live show, or else their profile. */
export const AnyVideoAvatar = ({ video, style }: AnyVideoAvatarProps) => {
  const { primaryProfile } = anyVideoInfo(video);
  if (!primaryProfile) return null;
  return (
    <LiveStreamProvider sellerId={primaryProfile.id}>
      <FeaturedPerson video={video} profile={primaryProfile} style={style} />
    </LiveStreamProvider>
  );
};

const FeaturedPerson = ({ video, profile, style }: AnyVideoAvatarProps & { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  const openProfile = useOpenAnyVideoPrimaryProfile(video);
  const [liveStream] = useBehaviorSubject(use(LiveStreamContext).liveStream$);
  const name = screenNameOrNicknameWithInitial(profile);
  return (
    <View style={[{ width: rpx(50), paddingBottom: rpx(BELOW_AVATAR) }, style]}>
      <AnyVideoAction
        label={liveStream ? `${name} is live` : name}
        onPress={liveStream ? () => openShow(CurrentShow.LiveShow.create(liveStream)) : openProfile}
        style={{ borderWidth: 1, borderColor: liveStream ? Colors.Lime : 'rgba(255, 255, 255, 0.85)' }}
      >
        <Avatar
          avatar={profile.avatar}
          size={rpx(46)}
          fallback={
            <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(16), lineHeight: rpx(20) }} />
          }
        />
      </AnyVideoAction>
      <FollowButton profile={profile} />
      {liveStream && <LiveBadge />}
    </View>
  );
};

const DOT = 15;
const OVERLAP = 6;
/** Space for the follow button, kept when it has disappeared, so that nothing moves under the finger. */
const BELOW_AVATAR = DOT - OVERLAP;

const PlusIcon = drawIcon({
  grid: [9, 9],
  size: [9, 9],
  fill: Colors.White,
  shapes: (color) => <LinePath d="M4.5 1v7M1 4.5h7" color={color} width={1.5} />,
});

const FollowButton = ({ profile }: { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  const { isFollowing, onToggleFollow } = useFollowUser(profile);
  const { loading, onPromise } = useOnPromise(onToggleFollow);
  if (isFollowing) return null;
  const side = rpx(DOT);
  return (
    // The padding enlarges the touch area: the dot is smaller than a finger.
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`Follow ${screenNameOrNicknameWithInitial(profile)}`}
      disabled={loading}
      onPress={() => onPromise()}
      style={[styles.followArea, { paddingHorizontal: rpx(10), paddingTop: rpx(4) }]}
    >
      <View style={[styles.dot, { width: side, height: side, borderRadius: side / 2 }]}>
        <PlusIcon size={rpx(9)} />
      </View>
    </TouchableOpacity>
  );
};

const LiveBadge = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View pointerEvents="none" style={[styles.badge, { top: rpx(-10) }]}>
      <LiveShowBadge
        contentStyle={{
          minHeight: rpx(16),
          paddingHorizontal: rpx(8),
          borderRadius: rpx(8),
        }}
        textStyle={[styles.live, { fontSize: rpx(8), lineHeight: rpx(16) }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  followArea: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  dot: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Magenta },
  badge: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  live: { color: Colors.Black },
});
