import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from '@/components/look/Colors';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { UserFrontPageHeader } from './UserFrontPageHeader';

/** What the pages of buyers and sellers about themselves share. */
export const OwnPageFrame = ({ isSeller, children }: PropsWithChildren<{ isSeller: boolean }>) => {
  const { top } = useSafeAreaInsets();
  const userId = useCurrentUserId();
  usePageViewTracking((events) => events.sellerAvatarPageViewed());
  return (
    <UserInterfaceIdiomProvider name="ownPage" userInterfaceStyle="dark">
      {/* Nothing of one person stays for the next. */}
      <LinearGradient
        key={userId ?? ''}
        colors={[Colors.Black, Colors.Gray1]}
        style={[styles.page, { paddingTop: top }]}
      >
        <UserFrontPageHeader isSeller={isSeller} />
        {children}
      </LinearGradient>
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
