import { useState } from 'react';
import { View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Colors } from '@/components/look/Colors';
import type { Order } from '@/domain/order/Order';
import { type PickupAction, type PickupStep, pickupActionOf } from '@/domain/order/sellerActions';
import { ActionButton } from '@/flows/orders/ActionButton';
import { retry } from '@/services/async/retry';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const looks = {
  pack: { title: 'Mark as Packed', backgroundColor: Colors.DarkPurple },
  complete: { title: 'Complete', backgroundColor: Colors.Green },
};

/**
 * The button for a pickup's next steps. The order's document changes only a moment after each response, so the steps
 * that have succeeded are remembered here and not offered again.
 */
export const WiredSellerPickupAction = ({ order }: { order: Order }) => {
  const { orderService } = useServiceFactory();
  const [running, setRunning] = useState<PickupAction>();
  const [answered, setAnswered] = useState<PickupStep[]>([]);
  const next = pickupActionOf(order);
  const steps = next?.steps.filter((step) => !answered.includes(step)) ?? [];
  const action = running ?? (next && steps.length ? { ...next, steps } : undefined);
  if (!action) return null;

  const orderId = order.masterOrderId || order.id;
  const send = (step: PickupStep) =>
    step === 'finalize'
      ? orderService.orderApiControllerFinalizeOrder({ orderId })
      : orderService.orderApiControllerUpdateOrderPickupStatus({
          masterOrderId: orderId,
          updateOrderPickupStatusDto: { pickupStatus: step },
        });
  const run = async () => {
    setRunning(action);
    try {
      for (const step of action.steps) {
        await retry(() => send(step));
        setAnswered((earlier) => [...earlier, step]);
      }
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setRunning(undefined);
    }
  };
  return (
    <View>
      <ActionButton {...looks[action.type]} whiteText loading={Boolean(running)} onPress={run} />
      <SecondPressGuard key={action.type} />
    </View>
  );
};
