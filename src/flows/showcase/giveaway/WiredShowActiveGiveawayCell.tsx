import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { LeftTopBadgeContainer } from '@/components/listings/LeftTopBadgeContainer';
import { NewListingThumbnail } from '@/components/listings/NewListingThumbnail';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { ListingThumbnailGiveawayTypeBadge } from './GiveawayBadge';
import { giveawayPageFor } from './giveawayPageFor';

/** The running giveaway as a tile among the show's products, with the picture and name of the prize. */
export const WiredShowActiveGiveawayCell = ({ giveaway, size }: { giveaway: GiveawayItem; size: number }) => {
  const navigation = useShowCaseActionScreensNavigation();
  return (
    <NewListingThumbnail
      listing={giveaway.listing}
      imageSize={size}
      imageOverlay={
        <LeftTopBadgeContainer>
          <ListingThumbnailGiveawayTypeBadge />
        </LeftTopBadgeContainer>
      }
      onPress={() => navigation.push(...giveawayPageFor(giveaway))}
    />
  );
};
