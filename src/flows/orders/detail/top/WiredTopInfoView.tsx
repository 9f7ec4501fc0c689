import { StackActions } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Circle } from 'react-native-svg';
import type { AddressItem } from '@/api/models/records';
import { useUserProfileHandler } from '@/appComponents/commonActions/useUserProfileHandler';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { StatusAvatar } from '@/appComponents/orders/StatusAvatar';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { linesOfAddress, nameOnAddress } from '@/domain/address/textsOfAddress';
import type { Order, OrderMode } from '@/domain/order/Order';
import { getOrderPrimaryRelatedProfile, showsPersonBesideAddress } from '@/domain/order/orderParties';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { ListViewText } from '@/flows/orders/listView/ListView';
import { SellerShippingAction } from '@/flows/orders/shipping/SellerShippingAction';
import { WiredSellerPickupAction } from '@/flows/orders/shipping/WiredSellerPickupAction';
import { WiredTrackShipping } from '@/flows/orders/shipping/WiredTrackShipping';
import { useOrderNavigation } from '@/flows/orders/useOrderNavigation';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const LocationIcon = drawIcon({
  grid: [41, 41],
  size: [41, 41],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={20.5} cy={20.5} r={20.5} fill={color} opacity={0.1} />
      <LinePath d="M20.5 30.5s7.5-6.4 7.5-12.5a7.5 7.5 0 0 0-15 0c0 6.1 7.5 12.5 7.5 12.5Z" color={color} />
      <Circle cx={20.5} cy={18} r={2.6} fill={color} />
    </>
  ),
});

/** A gift that nobody has accepted yet has no address. */
const AddressInfoView = ({ address }: { address: AddressItem | undefined }) => (
  <View style={styles.address}>
    {address && (
      <>
        <ListViewText semiBold>{nameOnAddress(address)}</ListViewText>
        {linesOfAddress(address).map((line) => (
          <ListViewText key={line} color={Colors.Gray7} numberOfLines={1}>
            {line}
          </ListViewText>
        ))}
      </>
    )}
  </View>
);

/** The top row of an order: the other party, the address, and what the user can do next. */
export const WiredTopInfoView = ({ mode, order }: { mode: OrderMode; order: Order }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useOrderNavigation();
  const uid = useCurrentUserId();
  const profile = getOrderPrimaryRelatedProfile(mode, uid, order);
  const color = matchStatusColor(useTheme(), order.status, order.pickupStatus);
  const { onPress } = useUserProfileHandler({
    profile,
    target: 'profile',
    scene: 'order_detail',
    title: 'Profile',
    handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
  });
  const isPickup = order.shippingMethod === 'pickup';
  const SellerAction = isPickup ? WiredSellerPickupAction : SellerShippingAction;
  return (
    <View style={[styles.row, { gap: rpx(8) }]}>
      {showsPersonBesideAddress(mode, uid, order) ? (
        <TouchableOpacity
          accessibilityRole="link"
          aria-label={screenNameOrNicknameWithInitial(profile)}
          onPress={onPress}
        >
          <StatusAvatar profile={profile} color={color} />
        </TouchableOpacity>
      ) : (
        <LocationIcon size={rpx(41)} />
      )}
      <AddressInfoView address={isPickup ? order.pickupAddress : order.shippingAddress} />
      {mode === 'buyer' ? <WiredTrackShipping order={order} /> : <SellerAction order={order} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  address: { flex: 1 },
});
