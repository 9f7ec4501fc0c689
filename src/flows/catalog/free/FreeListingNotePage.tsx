import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { FreeItemDrawing } from './FreeItemDrawing';

const FreeListingNotePage = () => {
  const { rpx } = useResponsiveContext();
  const goBack = useNavBack();
  return (
    <View style={styles.page}>
      <View style={[styles.note, { gap: rpx(20), padding: rpx(32) }]}>
        <FreeItemDrawing size={rpx(160)} />
        <Typography.Label semiBold align="center" size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray7}>
          Your customers will be charged $0.00 for the purchase of this item. Shipping charges may still
          apply.
        </Typography.Label>
      </View>
      <PanelBottomView>
        <Button title="Got it!" onPress={goBack} />
      </PanelBottomView>
    </View>
  );
};
export default FreeListingNotePage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
