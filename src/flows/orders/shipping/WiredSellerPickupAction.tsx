import { useState } from 'react';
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

/** Moves a pickup on. The order passes states without a button on the way, so the run keeps its own. */
export const WiredSellerPickupAction = ({ order }: { order: Order }) => {
  const { orderService } = useServiceFactory();
  const [running, setRunning] = useState<PickupAction>();
  const action = running ?? pickupActionOf(order);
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
      // A run that stops half-way leaves the order without a button, so no step is given up at once.
      for (const step of action.steps) await retry(() => send(step));
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setRunning(undefined);
    }
  };
  return <ActionButton {...looks[action.type]} whiteText loading={Boolean(running)} onPress={run} />;
};
