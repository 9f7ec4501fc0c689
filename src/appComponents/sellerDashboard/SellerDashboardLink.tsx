import { StyleSheet, TouchableOpacity } from 'react-native';
import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

export const SellerDashboardLink = () => {
  const { rpx } = useResponsiveContext();
  const openDashboard = useOpenSellerDashboard();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      onPress={() => openDashboard({ from: 'discovery_header' })}
      style={[styles.pill, { paddingVertical: rpx(6), paddingHorizontal: rpx(12), borderRadius: rpx(44) }]}
    >
      <Typography.Text semiBold size={rpx(10)} align="center" color="rgba(255, 255, 255, 0.9)">
        Open Your Seller Dashboard
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ pill: { backgroundColor: 'rgba(85,39,200,1)' } });
