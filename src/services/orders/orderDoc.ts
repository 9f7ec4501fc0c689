import type { Order } from '@/domain/order/Order';
import { cloud } from '@/services/cloud';
import { toId } from '@/wire/paths';

export const orderDoc = (orderId: string) => cloud.firestore().collection<Order>('orders').doc(toId(orderId));
