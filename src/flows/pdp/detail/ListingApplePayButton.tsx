import { useEffect } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import { kAppleLogo } from '@/flows/purchase/applePay/kAppleLogo';
import { useCheckTicketOrder } from '@/flows/purchase/applePay/useCheckTicketOrder';
import { useStandaloneApplePayCheckout } from '@/flows/purchase/applePay/useStandaloneApplePayCheckout';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

interface ListingApplePayButtonProps {
  listing: Listing;
  source: OrderSource | undefined;
  disabled: boolean;
  /** Returns false if the buyer has to choose something first. */
  canProceed: () => boolean;
  ensureGuestAccount: (details: { fromApplePay: boolean }) => Promise<void>;
  createContext: () => Promise<PurchaseContext>;
  /** Called with true when the checkout begins, and with false when it has ended. */
  onRunning: (isRunning: boolean) => void;
}

/** Buys a product right from its page, without the app's own checkout. */
export const ListingApplePayButton = ({
  listing,
  source,
  disabled,
  canProceed,
  ensureGuestAccount,
  createContext,
  onRunning,
}: ListingApplePayButtonProps) => {
  const show = useCurrentShow();
  const [captchaId] = useAuthCaptchaId();
  const checkTicketOrder = useCheckTicketOrder(show);
  const { loading, onPromise } = useStandaloneApplePayCheckout({
    captchaId,
    linkId: useCurrentShareLinkId(),
    listing,
    source,
    isGuestCheckout: useIsCurrentUserAnonymous(),
    canProceed,
    initializePurchaseContext: async () => {
      await ensureGuestAccount({ fromApplePay: true });
      await checkTicketOrder(listing.id);
      return createContext();
    },
  });
  useEffect(() => onRunning(loading), [onRunning, loading]);
  return (
    <Button
      title={`${kAppleLogo}${show.type === 'event' ? 'Enter' : 'Pay'}`}
      aria-label="Apple Pay"
      backgroundColor={Colors.Black}
      disabled={disabled}
      loading={loading}
      onPress={onPromise}
      style={{ flex: 1 }}
    />
  );
};
