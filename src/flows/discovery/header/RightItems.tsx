import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SellerDashboardLink } from '@/appComponents/sellerDashboard/SellerDashboardLink';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BecomeASellerButton } from './BecomeASellerButton';
import { useSellerInvitation } from './useSellerInvitation';
import { WiredUserButton } from './WiredUserButton';

interface RightItemsProps {
  buttonStyle?: StyleProp<ViewStyle>;
  withSellerDashboardLink: boolean;
  onSearchPress: () => void;
  onBecomeASellerPress: () => void;
}

export const RightItems = ({
  buttonStyle,
  withSellerDashboardLink,
  onSearchPress,
  onBecomeASellerPress,
}: RightItemsProps) => {
  const { rpx, isMobilePhone } = useResponsiveContext();
  const { isMobileLayout, isMobileWeb } = useAppLayoutContext();
  const invitation = useSellerInvitation();
  const hasDashboardLink = withSellerDashboardLink && !isMobileLayout;
  const side = rpx(isMobileWeb ? 21 : 26);
  return (
    <View style={styles.row}>
      {invitation === 'become a seller' && <BecomeASellerButton onPress={onBecomeASellerPress} />}
      {invitation === 'open the dashboard' && hasDashboardLink && <SellerDashboardLink />}
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Search"
        hitSlop={10}
        onPress={onSearchPress}
        style={[styles.search, { width: side, height: side, marginLeft: rpx(12) }, buttonStyle]}
      >
        <SearchIcon size={rpx(27)} />
      </TouchableOpacity>
      {!isMobilePhone && <WiredUserButton style={{ marginLeft: rpx(16) }} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  search: { alignItems: 'center', justifyContent: 'center' },
});
