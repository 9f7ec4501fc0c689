import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { otherParty, type TipDirection, type TippingOrder } from '@/domain/tips/TippingOrder';
import { PriceRow } from '@/flows/purchase/product/PriceRow';
import { TipAmount, TipDate, tipRow } from './tipRow';

const TipJarOrderDetailPage = ({ order, type }: { order: TippingOrder; type: TipDirection }) => {
  const profile = otherParty(order, type);
  const { total } = order.priceComponents;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.rows}>
        <View style={tipRow.row}>
          <UserOrNFTAvatar profile={profile} size={24} />
          <Typography.Text semiBold>{nicknameWithInitial(profile)}</Typography.Text>
        </View>
        <View style={tipRow.row}>
          <Image source={require('./tipJarOrderDetail.png')} style={styles.picture} />
          <View style={tipRow.words}>
            <TipDate order={order} />
            <Typography.Text semiBold>TipJar</Typography.Text>
          </View>
          <TipAmount dollars={total} />
        </View>
      </ScrollView>
      <PanelBottomView style={styles.bar}>
        <PriceRow title="Subtotal" subtitle={priceFormatter.format(total)} />
        <PriceRow bold title="Total" subtitle={priceFormatter.format(total)} />
      </PanelBottomView>
    </View>
  );
};
export default TipJarOrderDetailPage;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.LayoutBG },
  rows: { paddingTop: 10, gap: StyleSheet.hairlineWidth },
  picture: { width: 44, height: 44, borderRadius: 8 },
  bar: { backgroundColor: Colors.White },
});
