/*
 * Writes a store's changes and then brings the copies held elsewhere into line. The order matters,
 * since each copy is made from what the earlier steps have stored.
 */
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { updateAnnouncement } from '@backend/handlers/shows/updateAnnouncement';
import type { Documents } from '@backend/market';
import type { Fields } from '@/wire/values';

/** Changes a store, and with it the name in its seller's profile, its announced shows and its featured copy. */
export const updateStore = (documents: Documents, id: string, changes: Fields) => {
  // Must come before profileCopy, so that the copy is taken from the profile that has the new
  // name.
  if (changes.name) documents.update(`profiles/${id}`, { storeFrontName: changes.name });
  const profile = profileCopy(documents, id);
  for (const show of documents.list('upcomingShows', { where: [['userId', '==', id]] }))
    updateAnnouncement(documents, show.id, { user: profile });
  const hasNextShow = documents.get(`stores/${id}`)?.upcomingShow;
  documents.update(`stores/${id}`, {
    ...changes,
    profile,
    ...(!!hasNextShow && { 'upcomingShow.user': profile }),
  });
  // Reads the store again after the update, so that the featured copy includes the changes.
  if (documents.has(`featuredStores/${id}`))
    documents.update(`featuredStores/${id}`, { store: { ...documents.get(`stores/${id}`), id } });
};
