import { recordTip } from '@backend/handlers/orders/tips';
import { newTipJar } from '@/domain/tips/TipJar';
import { DAY, MINUTE, type Seeding } from './seeding';
import { liveShows } from './shows';

/** Sellers who can offer a tip jar in their shows. */
const tippedSellers = ['mossandclay', 'fernstreet', 'cuddlepost', 'loomhouse', 'paperlantern'];

/** The oldest first; `age` in milliseconds. */
const tips: [tipperId: string, recipientId: string, total: number, age: number][] = [
  ['ada', 'mossandclay', 10, 12 * DAY - 60 * MINUTE],
  ['june', 'paperlantern', 4, 4 * DAY - 50 * MINUTE],
  ['hana', 'cuddlepost', 3, 3 * DAY - 20 * MINUTE],
  ['ada', 'cuddlepost', 5, 3 * DAY - 30 * MINUTE],
  ['felix', 'fernstreet', 5, 4 * MINUTE],
];

export const seedTips = ({ documents, at, profile }: Seeding) => {
  const showCustomization = { tippingEnabled: true };
  for (const seller of tippedSellers) documents.update(`stores/${seller}`, { showCustomization });
  for (const { id, seller } of liveShows)
    if (tippedSellers.includes(seller)) documents.update(`liveStreams/${id}`, { showCustomization });
  for (const [tipperId, recipientId, total, age] of tips)
    recordTip(documents, { tipperId, recipientId, total, createdAt: at(-age) });

  documents.set(
    'liveStreams/plant-clinic/tips/clinic-jar',
    newTipJar('The clinic is free. Tips keep the grow lamps on.'),
  );
  documents.set('liveStreams/plant-clinic/comments/clinic-tip', {
    type: 'tip',
    userId: 'felix',
    profile: profile('felix'),
    content: 'tipped',
    info: { tipAmount: 5 },
    visibility: 'all',
    createdAt: at(-4 * MINUTE),
  });
};
