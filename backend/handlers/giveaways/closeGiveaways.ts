import type { Documents } from '@backend/market';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';

/** Cancels the giveaways of a finished show that are still open. A winner who was picked before can still answer. */
export const closeGiveaways = (documents: Documents, show: string) => {
  const giveaways = `${show}/giveawayItems`;
  for (const { id } of documents.list(giveaways, { where: [['status', '==', GiveawayItemStatus.created]] }))
    documents.update(`${giveaways}/${id}`, { status: GiveawayItemStatus.canceled });
};
