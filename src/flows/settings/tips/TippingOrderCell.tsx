import { TouchableOpacity, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { otherParty, type TipDirection, type TippingOrder } from '@/domain/tips/TippingOrder';
import { TipAmount, TipDate, tipRow } from './tipRow';

interface TippingOrderCellProps {
  order: TippingOrder;
  type: TipDirection;
  onPress: () => void;
}

export const TippingOrderCell = ({ order, type, onPress }: TippingOrderCellProps) => {
  const profile = otherParty(order, type);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={tipRow.row}>
      <UserOrNFTAvatar profile={profile} size={50} />
      <View style={tipRow.words}>
        <TipDate order={order} />
        <Typography.Text semiBold numberOfLines={1}>
          {nicknameWithInitial(profile)}
        </Typography.Text>
        <Typography.Label color={Colors.Gray7}>{order.orderNumber}</Typography.Label>
      </View>
      <TipAmount dollars={order.priceComponents.tipperPaidAmount} />
      <ChevronRightIcon />
    </TouchableOpacity>
  );
};
