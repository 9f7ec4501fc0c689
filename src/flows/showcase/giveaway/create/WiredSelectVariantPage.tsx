import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { Button } from '@/components/buttons/Button';
import type { Listing } from '@/domain/listing/Listing';
import { ListingDetailPageContent } from '@/flows/pdp/content/ListingDetailPageContent';
import { useMultiVariantFeature } from '@/flows/pdp/variants/useMultiVariantFeature';
import type { CreationParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

const WiredSelectVariantPage = ({ storeId, showRef, listing }: CreationParams & { listing: Listing }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const variantFeature = useMultiVariantFeature({ listing });
  const variantId = variantFeature?.selectedVariantId;
  const returnToForm = () => navigation.popTo('_giveaway_create', { storeId, showRef, listing, variantId });
  return (
    <ListingDetailPageContent
      listing={listing}
      listingId=""
      settings={usePublicConfig().pdp}
      variantFeature={variantFeature}
      primaryActions={
        <Button title="Continue" disabled={Boolean(variantFeature && !variantId)} onPress={returnToForm} />
      }
    />
  );
};
export default WiredSelectVariantPage;
