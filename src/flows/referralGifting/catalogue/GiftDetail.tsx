import type { StackNavigationOptions } from '@react-navigation/stack';
import { Button } from '@/components/buttons/Button';
import { SuggestedGoBackButton } from '@/components/buttons/SuggestedGoBackButton';
import type { ReferralGift } from '@/domain/referral/referralGifts';
import { ListingDetailPageContent } from '@/flows/pdp/content/ListingDetailPageContent';
import { useMultiVariantFeature } from '@/flows/pdp/variants/useMultiVariantFeature';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

interface GiftDetailProps {
  gift: ReferralGift;
  buttonTitle: string;
  loading?: boolean;
  /** Called whenever the selected options identify one variant. */
  onVariantSelected: () => void;
  onConfirm: (variantId: string | undefined) => void;
}

/** A transparent header: the gift's images start at the top of the page, behind it. */
export const giftDetailOptions: StackNavigationOptions = {
  title: ' ',
  headerTransparent: true,
  headerLeft: () => <SuggestedGoBackButton />,
};

/** A gift's product page. If there are variants, the button is disabled until one is selected. */
export const GiftDetail = ({
  gift: { listing, listingId },
  buttonTitle,
  loading,
  onVariantSelected,
  onConfirm,
}: GiftDetailProps) => {
  const { pdp: settings } = usePublicConfig();
  const variantFeature = useMultiVariantFeature({
    listing,
    onTrackVariantChange: (variant) => variant && onVariantSelected(),
  });
  const variantId = variantFeature?.selectedVariantId;
  return (
    <ListingDetailPageContent
      listing={listing}
      listingId={listingId}
      settings={settings}
      variantFeature={variantFeature}
      primaryActions={
        <Button
          title={buttonTitle}
          disabled={!!variantFeature && !variantId}
          loading={loading}
          onPress={() => onConfirm(variantId)}
        />
      }
    />
  );
};
