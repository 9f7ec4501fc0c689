import { memo } from 'react';
import { useOnceInView } from '@/components/navigation/useOnceInView';
import { useOnceRead } from '@/components/navigation/useOnceRead';
import { ShippingMode } from '@/domain/enums/shows';
import { storeNameOf } from '@/domain/show/storeNameOf';
import { WiredGuestCheckoutSuccessResult } from '@/flows/purchase/guest/WiredGuestCheckoutSuccessResult';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { Purchased, PurchaseSuccessParams } from './PurchaseSuccessParams';
import {
  EventApplicationSuccessResult,
  EventPurchaseSuccessResult,
  LivePurchaseSuccessResult,
  NonLivePurchaseSuccessResult,
  SendItemSuccessResult,
  StorefrontPurchaseSuccessResult,
} from './successResults';
import { WiredPickupPurchaseSuccessResult } from './WiredPickupPurchaseSuccessResult';

const PurchasedResult = ({
  show,
  shippingMethod,
  pickupAddress,
  openBoxInfo,
  order,
  isFromEarlierTry,
  guestCheckout,
  fromApplePay,
}: Purchased) => {
  const result = { type: 'purchased', order, isFromEarlierTry } as const;
  if (guestCheckout)
    return (
      <WiredGuestCheckoutSuccessResult
        {...guestCheckout}
        fromApplePay={fromApplePay}
        shippingMode={shippingMethod}
        pickupAddress={pickupAddress}
        order={order}
        isFromEarlierTry={isFromEarlierTry}
      />
    );
  if (shippingMethod === ShippingMode.Pickup)
    return <WiredPickupPurchaseSuccessResult {...result} pickupAddress={pickupAddress} />;
  switch (show.type) {
    case 'event':
      return <EventPurchaseSuccessResult {...result} event={show.event} />;
    case 'seller':
    case 'upcomingShow':
      return <StorefrontPurchaseSuccessResult {...result} storeFrontName={storeNameOf(show)} />;
    case 'liveShow':
      return (
        <LivePurchaseSuccessResult {...result} openBoxInfo={openBoxInfo} storeFrontName={storeNameOf(show)} />
      );
    default:
      return <NonLivePurchaseSuccessResult {...result} />;
  }
};

const PurchaseSuccessPageContent = memo((params: PurchaseSuccessParams) => {
  useOnceInView(() => {
    const events = AnalyticEvents.default;
    params.onPageViewed?.(events);
    events.purchaseSuccessPageViewed();
  });
  useOnceRead(() => params.type === 'purchased' && params.onSeen?.());
  switch (params.type) {
    case 'eventApplication':
      return <EventApplicationSuccessResult type={params.type} event={params.event} />;
    case 'sendItemSuccess':
      return <SendItemSuccessResult type={params.type} listing={params.listing} recipient={params.sentTo} />;
    case 'purchased':
      return <PurchasedResult {...params} />;
  }
});
export default PurchaseSuccessPageContent;
