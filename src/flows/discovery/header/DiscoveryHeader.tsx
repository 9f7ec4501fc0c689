import { memo, type ReactNode, Suspense } from 'react';
import { Platform, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { RightItems } from './RightItems';
import { useGoHome } from './useGoHome';

interface DiscoveryHeaderProps {
  /** Replaces the standard buttons on the right; false shows none. */
  rightItems?: ReactNode;
  backButton?: boolean;
  /** On wide layouts, shows sellers a link to their dashboard. */
  withSellerDashboardLink?: boolean;
}

const logoTheme = Platform.OS === 'web' ? 'darkGreen' : 'darkDefault';

export const DiscoveryHeader = memo(
  ({ rightItems = true, backButton = false, withSellerDashboardLink = false }: DiscoveryHeaderProps) => {
    const { rpx, safeAreaInsets } = useAppLayoutContext();
    const { headerHeight } = useDiscoveryMetrics();
    const navigation = useAppModalNavigation();
    const goHome = useGoHome();
    const frame = {
      height: headerHeight,
      paddingTop: safeAreaInsets.top,
      paddingLeft: rpx(15),
      paddingRight: rpx(10),
      gap: rpx(12),
    };
    return (
      <View style={[styles.row, styles.header, frame]}>
        <Suspense>
          <View style={[styles.row, styles.givesWay]}>
            {backButton && (
              <TouchableOpacity
                accessibilityRole="button"
                aria-label="Back"
                onPress={() => navigation.goBack()}
                style={{ marginLeft: rpx(-15) }}
              >
                <HeaderBackIcon size={rpx(44)} fill={Colors.Lime} />
              </TouchableOpacity>
            )}
            <Pressable role="link" aria-label="Home" onPress={goHome} style={styles.givesWay}>
              <NewAppLogo theme={logoTheme} />
            </Pressable>
          </View>
          {rightItems === true ? (
            <RightItems
              withSellerDashboardLink={withSellerDashboardLink}
              onSearchPress={() => navigation.navigate('search')}
              onBecomeASellerPress={() => navigation.navigate('becomeASeller')}
            />
          ) : (
            rightItems
          )}
        </Suspense>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  givesWay: { flexShrink: 1 },
  header: { justifyContent: 'space-between' },
});
