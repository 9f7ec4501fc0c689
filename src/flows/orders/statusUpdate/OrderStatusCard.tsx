import { StyleSheet, View } from 'react-native';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { Button } from '@/components/buttons/Button';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { formatAddress } from '@/domain/address/textsOfAddress';
import type { OrderPickupStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import { orderPickupStatusTextSynthesized } from '@/domain/order/orderStatusTexts';
import { OrderProgress } from './OrderProgress';

const steps: (OrderPickupStatus | undefined)[] = ['new', 'processing', 'packed', 'completed'];
const phrases: Partial<Record<OrderPickupStatus, string>> = {
  new: 'has been received, hang on tight.',
  processing: 'is being processed, hang on tight.',
  packed: 'is ready at ',
  completed: 'has completed.',
  canceled: 'has been cancelled.',
};

interface OrderStatusCardProps {
  order: Order;
  onSeeDetails: () => void;
  onClose: () => void;
}

/** The status of a pickup order, with its progress. */
export const OrderStatusCard = ({ order, onSeeDetails, onClose }: OrderStatusCardProps) => {
  const { rpx } = useResponsiveContext();
  const theme = useTheme();
  const { primaryDarkColor } = theme.colors;
  const { status, pickupStatus, seller, pickupAddress } = order;
  const color = matchStatusColor(theme, status, pickupStatus);
  const step = pickupStatus === 'open' ? 'new' : pickupStatus;
  const name = seller?.storeFrontName || [seller?.firstName, seller?.lastName].join(' ');
  return (
    <Center style={styles.card}>
      <Center style={{ height: rpx(60) }}>
        <Typography.Paragraph role="heading" bold color={Colors.Black} numberOfLines={1}>
          Order Status Update
        </Typography.Paragraph>
      </Center>
      <Typography.Text aria-hidden bold size={rpx(60)} lineHeight={rpx(68)} color={primaryDarkColor}>
        🛍
      </Typography.Text>
      <Center
        style={[
          styles.pill,
          { marginTop: rpx(12), height: rpx(26), paddingHorizontal: rpx(10), borderColor: color },
        ]}
      >
        <Typography.Label bold lineHeight={rpx(22)} color={color}>
          {orderPickupStatusTextSynthesized(order)}
        </Typography.Label>
      </Center>
      <OrderProgress
        numberOfNodes={steps.length}
        activeIndex={steps.indexOf(step)}
        style={{ marginTop: rpx(12) }}
      />
      {step && (
        <>
          <Typography.Text
            semiBold
            color={Colors.Gray2}
            align="center"
            marginVertical={rpx(10)}
            marginHorizontal={rpx(20)}
          >
            {'Your order from '}
            <Typography.Text color={Colors.Black}>{name}</Typography.Text>
            {` ${phrases[step] ?? ''}`}
            {step === 'packed' && (
              <Typography.Text color={Colors.Black}>{formatAddress(pickupAddress ?? {})}</Typography.Text>
            )}
          </Typography.Text>
          <Center.Touchable
            accessibilityRole="link"
            onPress={onSeeDetails}
            style={{ borderBottomWidth: 1, borderColor: primaryDarkColor }}
          >
            <Typography.Text semiBold color={primaryDarkColor}>
              See Details
            </Typography.Text>
          </Center.Touchable>
        </>
      )}
      <View style={[styles.footer, { padding: rpx(20) }]}>
        <Button title="Got it!" onPress={onClose} />
      </View>
    </Center>
  );
};

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  pill: { borderWidth: 2, borderRadius: 20 },
  footer: { alignSelf: 'stretch' },
});
