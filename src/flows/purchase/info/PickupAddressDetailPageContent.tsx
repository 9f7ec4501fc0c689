import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { PickupAddressDetailParams } from './infoParams';

/** Explains where a purchase has to be picked up, and what to do if the buyer can't go there. */
const PickupAddressDetailPageContent = ({ address, isPickupOnly, storeName }: PickupAddressDetailParams) => {
  const { rpx } = useResponsiveContext();
  const isInSheet = useIsInBottomSheet();
  const navBack = useSafeNavBack();
  const { primaryDarkColor } = useTheme().colors;
  const { line1, line2, city, state, postalCode } = address;
  const place = [line1, line2, city, state, postalCode].filter(Boolean).join(', ');
  const text = { size: rpx(14), lineHeight: rpx(21), align: 'center', color: Colors.Gray2 } as const;
  return (
    <UserInterfaceIdiomProvider name="pickup" userInterfaceStyle="light">
      <View style={styles.page}>
        <PanelScrollView
          style={styles.page}
          contentContainerStyle={[styles.content, { padding: rpx(24) }, !isInSheet && styles.centred]}
        >
          <Typography.Text
            bold
            size={rpx(24)}
            lineHeight={rpx(32)}
            align="center"
            numberOfLines={1}
            color={Colors.Black}
          >
            {isPickupOnly ? 'Pickup-Only Item' : 'Pickup Item'}
          </Typography.Text>
          <Typography.Text
            bold
            size={rpx(60)}
            lineHeight={rpx(76)}
            color={primaryDarkColor}
            style={{ marginVertical: rpx(16) }}
          >
            🛍
          </Typography.Text>
          <Typography.Text {...text}>
            {`This item is ${isPickupOnly ? 'only ' : ''}available for pickup at `}
            <Typography.Text bold>{place}</Typography.Text>.
          </Typography.Text>
          <Typography.Text {...text}>
            {'\nMake sure you are able to physically receive this item or '}
            {isPickupOnly ? (
              <>
                contact the <Typography.Text bold>{storeName}</Typography.Text> for more options.
              </>
            ) : (
              'can choose to receive this item by shipping instead.'
            )}
          </Typography.Text>
        </PanelScrollView>
        <PanelBottomView style={styles.bar}>
          <Button title="Got it!" backgroundColor={Colors.Black} onPress={navBack} />
        </PanelBottomView>
      </View>
    </UserInterfaceIdiomProvider>
  );
};
export default PickupAddressDetailPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { alignItems: 'center' },
  centred: { flexGrow: 1, justifyContent: 'center' },
  bar: { backgroundColor: Colors.White },
});
