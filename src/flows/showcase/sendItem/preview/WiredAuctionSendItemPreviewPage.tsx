import { useMemo, useState } from 'react';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { augmentedListingForAuctionBidPrice } from '@/domain/auction/augmentedListingForAuctionBidPrice';
import { useWiredConfirmSendItem } from '@/flows/showcase/sendItem/confirm/useWiredConfirmSendItem';
import type { AuctionSendItemParams } from '@/flows/showcase/sendItem/SendItemParams';
import { SendItemPreviewPageContent } from './SendItemPreviewPageContent';
import { useFeeFeature } from './useFeeFeature';

/** Lets the host send an auction's item to its winner. */
const WiredAuctionSendItemPreviewPage = ({
  listing,
  quantity,
  sellerId,
  eventId,
  auction,
  winnerBid,
  variantId: auctioned,
}: AuctionSendItemParams) => {
  const navigation = useShowCaseActionScreensNavigation();
  const [variantId, setVariantId] = useState(auctioned);
  // Whichever variant it is: the price is the winner's.
  const priced = useMemo(
    () => augmentedListingForAuctionBidPrice(listing, variantId, winnerBid.bidPrice),
    [listing, variantId, winnerBid.bidPrice],
  );
  const fees = useFeeFeature({ listing: priced, variantId, quantity, sellerId, eventId });
  const confirm = useWiredConfirmSendItem();
  const receiver = { ...winnerBid.user, id: winnerBid.userId };

  const next = async () => {
    const { due, shouldPayShippingFee } = fees;
    navigation.push('_sendItemConfirmation', {
      listing: priced,
      variantId,
      receiver,
      sendAsGift: false,
      orderFees: due,
      onConfirm: () =>
        confirm({
          listing: priced,
          variantId,
          receiver,
          quantity,
          orderSubtotal: due.subtotal,
          needShippingFee: shouldPayShippingFee,
          subTypeInfo: { type: 'auction', auctionId: auction.id },
        }),
    });
  };
  return (
    <SendItemPreviewPageContent
      listing={priced}
      quantity={quantity}
      receiver={receiver}
      variantId={variantId}
      onSelectVariant={setVariantId}
      fees={fees}
      onReselectReceiver={() => navigation.pop()}
      onNext={!listing.variants?.length || variantId ? next : undefined}
    />
  );
};
export default WiredAuctionSendItemPreviewPage;
