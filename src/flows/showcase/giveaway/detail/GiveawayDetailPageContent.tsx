import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { RowContainer } from '@/components/layout/RowContainer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { displayListing } from '@/domain/giveaway/displayListing';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { kRowSpacing, ListingDetailPageContent } from '@/flows/pdp/content/ListingDetailPageContent';
import { ListingDetailGiveawayTypeBadge } from '@/flows/showcase/giveaway/GiveawayBadge';
import { PrizeCell } from '@/flows/showcase/giveaway/PrizeCell';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

interface GiveawayDetailPageContentProps {
  giveaway: GiveawayItem;
  /** Shown above the prize's row. */
  beforeContent?: ReactNode;
  primaryActions?: ReactNode;
  secondaryActions?: ReactNode;
  onPressListing: () => void;
  onShare: () => void;
}

/** Shows a giveaway like a product's page, without a price. */
export const GiveawayDetailPageContent = ({
  giveaway,
  beforeContent,
  onPressListing,
  onShare,
  ...actions
}: GiveawayDetailPageContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <ListingDetailPageContent
      {...actions}
      listing={useMemo(() => displayListing(giveaway), [giveaway])}
      listingId={giveaway.listingId}
      settings={usePublicConfig().pdp}
      showPriceInfo={false}
      shareFeature={{ onShare }}
      typeBadge={<ListingDetailGiveawayTypeBadge />}
      beforeContent={
        <View style={{ gap: rpx(kRowSpacing) }}>
          {beforeContent}
          <RowContainer>
            <PrizeCell listing={giveaway.listing} variantId={giveaway.variantId} onPress={onPressListing} />
          </RowContainer>
        </View>
      }
    />
  );
};
