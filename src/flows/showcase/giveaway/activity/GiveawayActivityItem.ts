import type { ShowReference } from '@/api/models/discovery';
import type { GiveawayRow } from '@/api/models/search';
import type { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { ProfileNames } from '@/domain/profile/Profile';
import { timestampFromDate } from '@/services/converters/timestampFromDate';

export interface GiveawayActivityItem {
  id: string;
  status: GiveawayItemStatus;
  name?: string;
  image?: string;
  listingName?: string;
  entriesCount: number;
  source: ShowReference;
  createdAt: Date;
  /** The user who was picked last. */
  winner?: ProfileNames;
}

export const GiveawayActivityItem = {
  fromSearchSellerGiveawaysItem: ({ giveawayItem, latestWinner }: GiveawayRow): GiveawayActivityItem => ({
    id: giveawayItem.id,
    status: giveawayItem.status,
    name: giveawayItem.title,
    image: giveawayItem.coverImages?.[0],
    listingName: giveawayItem.listing?.name,
    entriesCount: giveawayItem.totalEntrants ?? 0,
    source: giveawayItem.source,
    createdAt: timestampFromDate(giveawayItem.createdAt)?.toDate() ?? new Date(),
    winner: latestWinner,
  }),
};
