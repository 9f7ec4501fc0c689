import type { Documents } from '@backend/market';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';

/** Nobody can enter or be picked once a show is over. A winner who was picked before may still answer. */
export const closeGiveaways = (documents: Documents, show: string) => {
  const giveaways = `${show}/giveawayItems`;
  for (const { id } of documents.list(giveaways, { where: [['status', '==', GiveawayItemStatus.created]] }))
    documents.update(`${giveaways}/${id}`, { status: GiveawayItemStatus.canceled });
};
