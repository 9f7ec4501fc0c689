import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useUserStats } from '@/services/session/useUserStats';
import { Section } from './Section';
import { StatItem } from './StatItem';

export const StoreStat = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { push } = useAppModalNavigation();
  const { followerCount = 0, followingCount = 0, referralCount = 0 } = useUserStats() ?? {};
  return (
    <Section style={style}>
      <View style={{ flexDirection: 'row', gap: rpx(8) }}>
        <StatItem
          title="FOLLOWERS"
          num={followerCount}
          onPress={() => push('settings', { screen: 'followers', params: undefined })}
        />
        <StatItem
          title="FOLLOWING"
          num={followingCount}
          onPress={() => push('settings', { screen: 'followings', params: undefined })}
        />
        <StatItem
          title="REFERRALS"
          num={referralCount}
          onPress={() => push('settings', { screen: '_referrals', params: undefined })}
        />
      </View>
    </Section>
  );
};
