import { useEffect, useLayoutEffect, useState } from 'react';
import { CardEntryBody } from '@/appComponents/payment/CardEntryBody';
import { useLoading } from '@/components/actions/useLoading';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import type { Address } from '@/domain/address/Address';
import type { Delivery } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useClaimGiftFlowNavigation } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useShowClaimOutcome } from '@/flows/referralGifting/claim/useShowClaimOutcome';
import { useWiredRequestClaimGift } from '@/flows/referralGifting/claim/useWiredRequestClaimGift';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { FormText } from './FormText';
import { useWiredCheckAccountHasPayment } from './useWiredCheckAccountHasPayment';

interface CheckPaymentAndRequestClaimGiftPageContentProps {
  shippingAddress: Address;
  onCardSaved: () => Promise<void>;
}

const CheckPaymentAndRequestClaimGiftPageContent = ({
  shippingAddress,
  onCardSaved,
}: CheckPaymentAndRequestClaimGiftPageContentProps) => {
  const { primaryDarkColor } = useTheme().colors;
  useSetIQKeyboardManager(true);
  useRoomInSheet();
  return (
    <CardEntryBody
      callToAction="Next"
      buttonColor={primaryDarkColor}
      showBillingAddressToggle
      shippingAddress={shippingAddress}
      intro={
        <FormText>
          {
            'Please add a valid credit card to verify your identity and allow you to shop live shows. You will '
          }
          <Typography.Text bold size={12} lineHeight={18}>
            NOT
          </Typography.Text>
          {' be charged for your free gift.'}
        </FormText>
      }
      onBeforeCreate={() => AnalyticEvents.default.referralGiftingClaimGiftFlowPaymentMethodAdd()}
      onCreated={onCardSaved}
    />
  );
};

/** Claims the gift immediately if the user has a saved card. Otherwise, asks for a card first. */
export const CheckPaymentAndRequestClaimGiftPage = (delivery: Delivery) => {
  const { receivedReferralGift: gift, shippingAddress } = delivery;
  const navigation = useClaimGiftFlowNavigation();
  const navBack = useNavBack();
  const loading = useLoading();
  const hasPayment = useWiredCheckAccountHasPayment();
  const requestClaim = useWiredRequestClaimGift();
  const showOutcome = useShowClaimOutcome(delivery);
  const [checking, setChecking] = useState(true);
  useLayoutEffect(
    () => navigation.setOptions({ title: checking ? 'Loading' : 'Add Payment' }),
    [navigation, checking],
  );

  const claim = async () => {
    loading.show();
    const result = await requestClaim({
      sentReferralGiftId: gift.id,
      sentReferralGiftSellerId: gift.storeId,
      sentReferralGiftListingId: gift.listingId,
      sentReferralGiftListingVariantId: gift.variantId ?? undefined,
      shippingAddress,
    }).finally(loading.hide);
    showOutcome(result, gift.listing);
  };
  const stepBack = (failure: unknown) => {
    onErrorAlert(failure);
    navBack();
  };
  /**
   * Shows a `DisplayableError` in an alert and goes back. Throws all other errors: the form shows them and stays open.
   */
  const claimWithNewCard = () =>
    claim().catch((failure) => {
      if (!(failure instanceof DisplayableError)) throw failure;
      stepBack(failure);
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks for a saved card only once
  useEffect(() => {
    let isShown = true;
    const check = async () => {
      const hasCard = await hasPayment();
      if (!isShown) return;
      if (hasCard) await claim();
      else setChecking(false);
    };
    check().catch(stepBack);
    return () => {
      isShown = false;
    };
  }, []);
  return checking ? null : (
    <CheckPaymentAndRequestClaimGiftPageContent
      shippingAddress={shippingAddress}
      onCardSaved={claimWithNewCard}
    />
  );
};
