import type { Timestamp } from '@/domain/basics/Timestamp';
import { clientNow, cloud } from '@/services/cloud';

/** A search text that the seller has saved. */
export interface InventoryFilter {
  id: string;
  filter: string;
  createdAt: Timestamp;
}

const filtersOf = (uid: string) =>
  cloud
    .firestore()
    .collection('privateProfiles')
    .doc(uid)
    .collection<Omit<InventoryFilter, 'id'>>('inventoryFilters');

export const inventoryFiltersQuery = (uid: string) => filtersOf(uid).orderBy('createdAt', 'desc');

/** Saves each text only once: saving it again moves it to the top. Resolves to the document's id. */
export const saveInventoryFilter = async (uid: string, filter: string) => {
  const { docs } = await inventoryFiltersQuery(uid).get();
  const known = docs.find((doc) => doc.data()?.filter === filter);
  const entry = { filter, createdAt: clientNow() };
  if (!known) return (await filtersOf(uid).add(entry)).id;
  await filtersOf(uid).doc(known.id).update(entry);
  return known.id;
};

export const deleteInventoryFilter = (uid: string, filterId: string) => filtersOf(uid).doc(filterId).delete();
