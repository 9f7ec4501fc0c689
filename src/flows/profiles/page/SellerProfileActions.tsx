import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WiredSendMessageButton } from '@/appComponents/chat/WiredSendMessageButton';
import { useAnalyticFollowCallbacks } from '@/appComponents/follow/useAnalyticFollowCallbacks';
import { useFollowUser } from '@/appComponents/follow/useFollowUser';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileNavigation } from '@/flows/profiles/context/useProfileNavigation';
import { ProfileActionButton } from './ProfileActionButton';
import { useShareSellerProfile } from './useShareSellerProfile';

const FollowAction = () => {
  const { profile, isSeller } = useProfileContext();
  const callbacks = useAnalyticFollowCallbacks(isSeller ? 'seller_profile' : 'user_profile');
  const { isFollowing, onToggleFollow } = useFollowUser(profile, callbacks);
  const { loading, onPromise } = useOnPromise(onToggleFollow);
  return (
    <ProfileActionButton
      type={isFollowing ? 'secondary' : 'primary'}
      title={isFollowing ? 'Following' : 'Follow'}
      loading={loading}
      onPress={() => onPromise()}
      style={{ flexShrink: 1 }}
    />
  );
};

const MessageAction = () => (
  <WiredSendMessageButton alwaysRender targetUserId={useProfileContext().profile.id}>
    {({ onPress }) => (
      <ProfileActionButton type="secondary" title="Message" onPress={onPress} style={{ flexShrink: 1 }} />
    )}
  </WiredSendMessageButton>
);

const AboutAction = () => {
  const navigation = useProfileNavigation();
  return (
    <ProfileActionButton
      type="secondary"
      title="About"
      onPress={() => navigation.navigate('about')}
      style={{ flexShrink: 1 }}
    />
  );
};

const ShareAction = () => {
  const { rpx } = useResponsiveContext();
  const share = useShareSellerProfile();
  return (
    <ProfileActionButton
      type="secondary"
      aria-label="Share"
      icon={<ShareIcon fill="white" width={rpx(16)} height={rpx(16)} />}
      onPress={share}
      style={{ marginLeft: 'auto' }}
    />
  );
};

/** Buttons to follow, message, read about and share a seller. */
export const SellerProfileActions = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[{ flexDirection: 'row', gap: rpx(8) }, style]}>
      <FollowAction />
      <MessageAction />
      <AboutAction />
      <ShareAction />
    </View>
  );
};
