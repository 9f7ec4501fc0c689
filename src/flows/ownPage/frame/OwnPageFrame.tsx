import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { UserFrontPageHeader } from './UserFrontPageHeader';
import { useShouldShowBackButton } from './useShouldShowBackButton';

/** The frame of the user's own page, for buyers and sellers. */
export const OwnPageFrame = ({ isSeller, children }: PropsWithChildren<{ isSeller: boolean }>) => {
  const { top } = useSafeAreaInsets();
  const { isMobileLayout } = useAppLayoutContext();
  const isTab = !useShouldShowBackButton();
  const userId = useCurrentUserId();
  usePageViewTracking((events) => events.sellerAvatarPageViewed());
  return (
    <UserInterfaceIdiomProvider name="ownPage" userInterfaceStyle="dark">
      {/* The key remounts the page for another user, so that no state is left over. */}
      <LinearGradient
        key={userId ?? ''}
        colors={[Colors.Black, Colors.Gray1]}
        // On a tablet in landscape the tab is below the main header, which already has padding for the status bar.
        style={[styles.page, { paddingTop: isTab && !isMobileLayout ? 0 : top }]}
      >
        <UserFrontPageHeader isSeller={isSeller} />
        {children}
      </LinearGradient>
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
