import { useState } from 'react';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { randomElement } from '@/domain/basics/randomElement';
import type { Profile } from '@/domain/profile/Profile';
import { useConfirmNormalSendItemAsGift } from '@/flows/showcase/sendItem/confirm/useConfirmNormalSendItemAsGift';
import { useWiredConfirmSendItem } from '@/flows/showcase/sendItem/confirm/useWiredConfirmSendItem';
import type { NormalSendItemParams } from '@/flows/showcase/sendItem/SendItemParams';
import { useRequireShippingAddress } from '@/flows/showcase/sendItem/useRequireShippingAddress';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { SendItemPreviewPageContent } from './SendItemPreviewPageContent';
import { useFeeFeature } from './useFeeFeature';

/** Lets the host send a viewer one of their products, for sale or as a gift. */
const WiredNormalSendItemPreviewPage = ({
  liveStreamId,
  listing,
  quantity,
  sellerId,
  eventId,
  source,
  onPageViewed,
  receiver: firstReceiver,
  variantId: firstVariantId,
  sendAsGift: isGiftOnly = false,
}: NormalSendItemParams) => {
  const navigation = useShowCaseActionScreensNavigation();
  const [receiver, setReceiver] = useState(firstReceiver);
  const [variantId, setVariantId] = useState(firstVariantId);
  const [sendAsGift, setSendAsGift] = useState(isGiftOnly);
  const fees = useFeeFeature({ listing, variantId, quantity, sellerId, eventId, sendAsGift });
  const hasAddress = useRequireShippingAddress();
  const offer = useWiredConfirmSendItem({
    onSuccessPageViewed: (events) => onPageViewed?.(events, 'success'),
  });
  const give = useConfirmNormalSendItemAsGift();
  usePageViewTracking((events) => onPageViewed?.(events, 'preview'));

  const reselectReceiver = () => {
    const choose = (viewer: Profile | undefined) => {
      if (viewer) setReceiver(viewer);
      navigation.pop();
    };
    navigation.push('_selectLiveViewer', {
      liveStreamId,
      selected: receiver,
      buttonText: 'OK',
      onSubmit: choose,
      onSelectRandomViewer: (viewers) => choose(randomElement(viewers)),
      onPageViewed: (events) => onPageViewed?.(events, 'select-viewer'),
    });
  };
  const next = async () => {
    if (sendAsGift && !(await hasAddress(receiver.id))) {
      navigation.push('_receiverShippingAddressRequired', { receiver });
      return;
    }
    const { due, shouldPayShippingFee } = fees;
    const item = { listing, variantId, receiver, quantity };
    navigation.push('_sendItemConfirmation', {
      listing,
      variantId,
      receiver,
      sendAsGift,
      orderFees: due,
      onConfirm: () =>
        sendAsGift
          ? give({ ...item, orderSource: source })
          : offer({ ...item, orderSubtotal: due.subtotal, needShippingFee: shouldPayShippingFee }),
    });
  };
  const isChosen = !listing.variants?.length || variantId !== undefined;
  const isPriced = sendAsGift || fees.shippingFee !== undefined;
  return (
    <SendItemPreviewPageContent
      listing={listing}
      quantity={quantity}
      receiver={receiver}
      variantId={variantId}
      onSelectVariant={setVariantId}
      gift={{ sendAsGift, setSendAsGift: isGiftOnly ? undefined : setSendAsGift }}
      fees={fees}
      onReselectReceiver={reselectReceiver}
      onNext={isChosen && isPriced ? next : undefined}
    />
  );
};
export default WiredNormalSendItemPreviewPage;
