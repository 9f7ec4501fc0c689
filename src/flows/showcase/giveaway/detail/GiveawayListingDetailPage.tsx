import { noop } from '@/domain/basics/noop';
import { ListingDetailPageContent } from '@/flows/pdp/content/ListingDetailPageContent';
import { initialSelectionOf } from '@/flows/pdp/variants/multiVariants';
import type { PrizeParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

/** The product page of the prize, without a price and with its variant fixed. */
const GiveawayListingDetailPage = ({ listing, variantId }: PrizeParams) => {
  const { pdp } = usePublicConfig();
  const variants = listing.variants?.filter(({ id }) => id === variantId);
  return (
    <ListingDetailPageContent
      listing={listing}
      listingId=""
      settings={{ ...pdp, refund_return_text_copy: undefined }}
      showPriceInfo={false}
      variantFeature={{
        selectedVariantId: variantId,
        isPreselected: true,
        selection: initialSelectionOf({ ...listing, variants }),
        onSelectedVariantChange: noop,
      }}
    />
  );
};
export default GiveawayListingDetailPage;
