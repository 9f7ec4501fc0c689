import { StyleSheet, View } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import { AddressPreviewCellText } from '@/appComponents/addresses/AddressPreviewCellText';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Where the buyer collects a purchase: the seller's word. */
export const PreviewPickupAddress = ({ address }: { address: PickupAddress | undefined }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.box, { padding: rpx(14), gap: rpx(12), borderRadius: rpx(10) }]}>
      <Typography.Text size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray2}>
        Pickup
      </Typography.Text>
      <View style={styles.content}>
        {address ? (
          <AddressPreviewCellText address={address} />
        ) : (
          <RoundedPreviewCellText numberOfLines={2}>
            Sorry, the seller has not provided a pickup address yet.
          </RoundedPreviewCellText>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.White },
  content: { flex: 1 },
});
