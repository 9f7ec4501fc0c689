import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { isSeller } from '@/domain/profile/isSeller';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';

/** Answers the copy of the profile that a show carries. */
export const requireStreamer = (documents: Documents, uid: string) => {
  const profile = profileCopy(documents, uid);
  const { features }: Partial<ReadonlyProfile> = documents.get(`readonlyProfiles/${uid}`) ?? {};
  if (!isSeller(profile) || features?.streaming === false)
    refuse('PERMISSION_DENIED', 'Only sellers can start a live show.');
  return profile;
};

export const requireTitle = (title: string) =>
  title.trim() || refuse('INVALID_ARGUMENT', 'A show needs a title.', badRequest('title'));

/** Answers the row of the event that the show is to stand in. */
export const requireOpenEventRow = (
  documents: Documents,
  eventId: string,
  templateId: string | undefined,
) => {
  const event = documents.get(`showEvents/${eventId}`);
  const row = documents.get(`showEvents/${eventId}/templates/${templateId}`);
  const isOpen = event?.active === true && event.isClosed !== true;
  return isOpen && row ? row : refuse('FAILED_PRECONDITION', 'This event takes no more shows.');
};
