import { TIME_TO_READ } from '@/components/navigation/useOnceRead';
import { showAlert } from '@/services/errors/showAlert';
import { afterBuying, signOutIdleGuest } from './guest/useClearGuestUser';
import type { Purchased } from './result/PurchaseSuccessParams';

type Order = Pick<Purchased, 'listing' | 'isFromEarlierTry' | 'onSeen'>;

/** Replaces the receipt by an alert, for a buyer who has bought outside a show, or has left the show since. */
export const showResultAlert = async (
  { listing, isFromEarlierTry, onSeen }: Order,
  isUnseen: () => Promise<boolean>,
) => {
  await afterBuying();
  if (!(await isUnseen())) return;
  const openedAt = Date.now();
  await showAlert(
    listing.name ?? 'Hooray!!',
    isFromEarlierTry ? 'Already ordered' : "Thank you for your purchase. You're all set!",
  );
  // Closed too fast to have been read, probably by accident: the order stays unseen.
  if (Date.now() - openedAt < TIME_TO_READ) return;
  await onSeen?.();
  signOutIdleGuest();
};
