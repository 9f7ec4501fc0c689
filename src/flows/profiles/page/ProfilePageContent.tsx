import { type ReactNode, Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PublicFeaturesContextProvider } from '@/appComponents/publicFeatures/PublicFeaturesContextProvider';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { PageMeta } from '@/components/navigation/PageMeta';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { Store } from '@/domain/show/Store';
import { kMaxProfilePageWidth } from './kMaxProfilePageWidth';
import { ProfileContextProvider, type ProfilePageProps } from './ProfileContextProvider';
import { ProfileStack } from './ProfileStack';

type ProfilePageContentProps = Omit<ProfilePageProps, 'pageLayout' | 'goBack' | 'userInterfaceStyle'> & {
  style?: StyleProp<ViewStyle>;
  /** Rendered on top of everything else. */
  children?: ReactNode;
};

const describe = (profile: Profile, store?: Store) => {
  const isSeller = isSellerProfile(profile);
  return {
    title: `${(isSeller && store?.name) || screenNameOrNicknameWithInitial(profile)} - Zezozoredaz`,
    description: (isSeller && store?.bio) || profile.bio || '',
  };
};

/** A user's page, with its colours, its maximum width and its content. */
export const ProfilePageContent = ({ style, children, ...page }: ProfilePageContentProps) => {
  const { profile, store, title, preview, embedded } = page;
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const outerStyle = useUserInterfaceStyle();
  const userInterfaceStyle = title || preview ? 'dark' : outerStyle;
  const isCentered = useAdaptiveContainerWidth() > kMaxProfilePageWidth;
  const goBack = useSafeNavBack({ fallbackToHome: true });
  return (
    <PublicFeaturesContextProvider userId={profile.id} isSeller={isSellerProfile(profile)}>
      <PageMeta {...describe(profile, store)} />
      <View
        style={[styles.page, { backgroundColor: userInterfaceStyle === 'dark' ? 'black' : 'white' }, style]}
      >
        <Suspense>
          <LayoutMeasurer style={styles.content}>
            <UserInterfaceIdiomProvider name="profile" userInterfaceStyle={userInterfaceStyle}>
              <ProfileContextProvider
                {...page}
                pageLayout={isCentered ? 'centered' : 'full'}
                goBack={goBack}
                userInterfaceStyle={userInterfaceStyle}
              >
                <ProfileStack />
              </ProfileContextProvider>
            </UserInterfaceIdiomProvider>
          </LayoutMeasurer>
          {isCentered && !embedded && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label="Close"
              hitSlop={10}
              onPress={goBack}
              style={[styles.close, { top: top + rpx(16), right: rpx(16) }]}
            >
              <CloseIcon
                width={rpx(28)}
                height={rpx(28)}
                fill={userInterfaceStyle === 'dark' ? 'rgba(255, 255, 255, 0.7)' : 'rgba(0, 0, 0, 0.6)'}
              />
            </TouchableOpacity>
          )}
          {children}
        </Suspense>
      </View>
    </PublicFeaturesContextProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { width: '100%', maxWidth: kMaxProfilePageWidth, alignSelf: 'center' },
  close: { position: 'absolute' },
});
