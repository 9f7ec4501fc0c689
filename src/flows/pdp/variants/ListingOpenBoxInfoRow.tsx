import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RowContainer } from '@/components/layout/RowContainer';
import { Neutrals } from '@/components/look/Neutrals';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { WiredOpenBoxBanner } from '@/flows/pdp/openBox/WiredOpenBoxBanner';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import type { MultiVariantFeature } from './useMultiVariantFeature';

interface ListingOpenBoxInfoRowProps {
  listing: Listing;
  openBoxInfo: OpenBoxInfo | undefined;
  variantFeature: MultiVariantFeature | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Explains the shipping of a product that a brand partner ships, or that ships for free. Hidden for all others. */
export const ListingOpenBoxInfoRow = memo(
  ({ listing, openBoxInfo, variantFeature, style }: ListingOpenBoxInfoRowProps) => {
    const isSourced = isKvrSourcedListing(listing);
    const isFree = listing.shippingFee === 0;
    if (!openBoxInfo || !(isSourced || isFree)) return null;
    return (
      <RowContainer style={[styles.row, variantFeature && { marginTop: 0 }, style]}>
        <WiredOpenBoxBanner
          openBoxInfo={openBoxInfo}
          shippingToUsOnly={isSourced}
          explicitFreeShipping={isFree}
        />
      </RowContainer>
    );
  },
);

const styles = StyleSheet.create({
  row: { marginTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Neutrals.Gray4 },
});
