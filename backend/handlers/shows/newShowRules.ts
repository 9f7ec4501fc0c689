import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { isSeller } from '@/domain/profile/isSeller';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';

/** Returns the profile to copy into the new show; refuses users who may not stream. */
export const requireStreamer = (documents: Documents, uid: string) => {
  const profile = profileCopy(documents, uid);
  const { features }: Partial<ReadonlyProfile> = documents.get(`readonlyProfiles/${uid}`) ?? {};
  if (!isSeller(profile) || features?.streaming === false)
    refuse('PERMISSION_DENIED', 'Only sellers can start a live show.');
  return profile;
};

export const requireTitle = (title: string) =>
  title.trim() || refuse('INVALID_ARGUMENT', 'A show needs a title.', badRequest('title'));

/** Returns the event's row in which the new show is listed; refuses if the event takes no more shows. */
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
