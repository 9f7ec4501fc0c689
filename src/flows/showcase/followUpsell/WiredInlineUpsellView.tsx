import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { currentUserId } from '@/services/session/currentUserId';
import InlineUpsellView from './InlineUpsellView';
import { useFollowRequests } from './useFollowRequests';

/** Moves the comments in browsers, where `LayoutAnimation` does nothing. */
const MOVE = { transitionProperty: 'height', transitionDuration: 300 } as const;
const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** A card below the comments that offers, for ten seconds, to follow a user. */
export const WiredInlineUpsellView = () => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const follow = useCommonAPI().useFollowFn();
  const presentLogin = usePresentLogin();
  const [profile, setProfile] = useState<Profile>();
  const [isFollowing, setFollowing] = useState(false);
  const analytics = { showType: show.type, linkId: showInfo(show).identifier };

  const open = usePersistFn((requested: Profile) => {
    AnalyticEvents.default.showcaseFollowUpsellInCommentShown(analytics);
    animateNextLayout();
    setProfile(requested);
  });
  const close = () => {
    animateNextLayout();
    setProfile(undefined);
  };
  useFollowRequests(open);

  const onFollow = async () => {
    if (!profile || isFollowing) return;
    AnalyticEvents.default.showcaseFollowUpsellInCommentActionTaken(analytics);
    setFollowing(true);
    try {
      if (!currentUserId()) await presentLogin();
      await follow(profile);
    } catch (failure) {
      onErrorAlert(failure);
    }
    setFollowing(false);
    close();
  };
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.room, isWeb && MOVE, { height: profile ? rpx(67) : 0 }]}
    >
      {profile && (
        <Entrance from={{ x: -rpx(100) }} style={{ marginBottom: rpx(20) }}>
          <InlineUpsellView
            profile={profile}
            title={`Don't forget to follow ${nicknameWithInitial(profile)}`}
            action="Follow"
            loading={isFollowing}
            onAction={onFollow}
            onAnimationComplete={close}
          />
        </Entrance>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ room: { justifyContent: 'flex-end' } });
