import { requireSameCard } from './CardVerification';
import type { NewCardOptions } from './NewCardPanel';
import { NewPaymentMethod } from './NewPaymentMethod';
import type { NewPaymentParams } from './PaymentParamList';
import { type CardEntry, useAddPayment } from './useAddPayment';

export type CardEntryBodyProps = NewCardOptions &
  Pick<NewPaymentParams, 'verify' | 'onBeforeCreate' | 'onCreated'>;

export const CardEntryBody = ({ verify, onBeforeCreate, onCreated, ...options }: CardEntryBodyProps) => {
  const { request: addPayment } = useAddPayment(verify?.paymentId);
  const create = async (entry: CardEntry) => {
    requireSameCard(verify, entry.card);
    onBeforeCreate?.();
    const card = await addPayment(entry);
    await onCreated?.({ type: 'creditCard', card: { ...card, name: entry.name } });
  };
  return <NewPaymentMethod {...options} onCreate={create} />;
};
