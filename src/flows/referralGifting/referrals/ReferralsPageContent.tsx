import { View } from 'react-native';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { isWeb } from '@/services/environment';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useUserStats } from '@/services/session/useUserStats';
import { ReferralGiftBanner } from './ReferralGiftBanner';
import { ReferralList } from './ReferralList';
import { ReferrerSection } from './ReferrerSection';
import { SectionContent, SectionTitle } from './sections';
import { WiredShareInput } from './WiredShareInput';

const Referrals = ({ uid }: { uid: string }) => {
  const { rpx } = useResponsiveContext();
  const rootStack = useRootNavigation();
  const stats = useUserStats();
  const count = stats ? (stats.referralCount ?? 0) : undefined;
  const isGiftingOn = useLocalObservable(() => featureFlags.enableReferralGifting$, [], false);
  return (
    <View style={{ flex: 1 }}>
      <View style={{ gap: rpx(14), paddingTop: rpx(16), paddingBottom: rpx(6) }}>
        <SectionContent>
          <Typography.Text align="center" color={Colors.Gray2}>
            Share your love for Zezozoredaz with your friends by copying your referral link below.
          </Typography.Text>
        </SectionContent>
        <ReferrerSection />
        <SectionContent>
          <WiredShareInput />
        </SectionContent>
        {!isWeb && isGiftingOn && (
          <SectionContent>
            <ReferralGiftBanner onPress={() => rootStack.navigate('_referralGiftingSendGift')} />
          </SectionContent>
        )}
        <SectionContent>
          <SectionTitle title={count === undefined ? '...' : `${count} Referrals`} />
        </SectionContent>
      </View>
      {!!count && <ReferralList uid={uid} />}
    </View>
  );
};

const ReferralsPageContent = () => {
  usePageViewTracking((events) => events.userReferralPageViewed());
  return <SignedInOnly>{(uid) => <Referrals uid={uid} />}</SignedInOnly>;
};
export default ReferralsPageContent;
