import { Suspense } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { AppStoreButton } from '@/appComponents/storeButtons/AppStoreButton';
import { PlayStoreButton } from '@/appComponents/storeButtons/PlayStoreButton';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import {
  kCareersUrl,
  kCommunityGuidelinesUrl,
  kFAQsUrl,
  kPrivacyPolicyUrl,
  kTermsOfServiceUrl,
} from '@/domain/constants';
import { isSeller } from '@/domain/profile/isSeller';
import { config } from '@/services/environment';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { Anchor } from './Anchor';

const contactAddress = `mailto:${config.contactEmail}`;

const SellerLink = () => {
  const navigation = useAppModalNavigation();
  const openDashboard = useOpenSellerDashboard();
  const profile = useCurrentUserProfile();
  if (profile && isSeller(profile))
    return (
      <Anchor
        title="Open Your Seller Dashboard"
        href="#"
        onPress={() => openDashboard({ from: 'web_footer' })}
      />
    );
  return (
    <Anchor
      title="Become a Seller"
      href="/become-a-seller"
      onPress={() => navigation.navigate('becomeASeller')}
    />
  );
};

export const WebFooter = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx, isMobile } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  return (
    <View role="contentinfo" style={[isMobile ? styles.column : styles.row, style]}>
      <Pressable
        role="link"
        aria-label="Home"
        onPress={() => navigation.navigate('home')}
        style={styles.logo}
      >
        <NewAppLogo theme="darkGreen" height={rpx(28)} />
      </Pressable>
      <View>
        <Anchor title="Contact Us" href={contactAddress} />
        <Anchor title="FAQ" href={kFAQsUrl} />
        <Anchor title="Careers" href={kCareersUrl} />
      </View>
      <View>
        <Suspense>
          <SellerLink />
        </Suspense>
        <Anchor title="Terms of Service" href={kTermsOfServiceUrl} />
        <Anchor title="Privacy Policy" href={kPrivacyPolicyUrl} />
        <Anchor title="Community Guidelines" href={kCommunityGuidelinesUrl} />
      </View>
      <View style={styles.stores}>
        <AppStoreButton />
        <PlayStoreButton />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { height: 484, paddingHorizontal: 20, justifyContent: 'space-evenly', alignItems: 'flex-start' },
  row: {
    height: 350,
    flexDirection: 'row',
    // Spread the columns over up to 880 points. On narrower pages they move closer together, down to `gap`.
    width: '100%',
    maxWidth: 880,
    alignSelf: 'center',
    paddingHorizontal: 20,
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 24,
  },
  logo: { flexShrink: 1 },
  stores: { gap: 12 },
});
