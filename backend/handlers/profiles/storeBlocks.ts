import { hideComments, showCommentsAgain } from '@backend/handlers/comments/hideComments';
import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { profileCopy } from './profileCopy';

const blockOf = (sellerId: unknown, userId: string) => `stores/${sellerId}/blocked/${userId}`;

export const isBlockedBySeller = (documents: Documents, sellerId: unknown, userId: string) =>
  documents.has(blockOf(sellerId, userId));

/** Refuses a user whom the seller has blocked: they can neither enter the seller's shows nor buy from the seller. */
export const requireWelcome = (documents: Documents, sellerId: unknown, me: Account | null) => {
  if (me && isBlockedBySeller(documents, sellerId, me.uid))
    refuse('PERMISSION_DENIED', 'The seller has blocked you.');
};

const showsOf = (documents: Documents, sellerId: string) =>
  (
    [
      ['liveStreams', 'primary.userId'],
      ['upcomingShows', 'userId'],
    ] as const
  ).flatMap(([collection, host]) =>
    documents.list(collection, { where: [[host, '==', sellerId]] }).map(({ id }) => `${collection}/${id}`),
  );

/** Ends a seller's block of a user, and mutes in single shows too: giveaways refuse muted users as blocked. */
export const unblockFromShows = (documents: Documents, sellerId: string, userId: string) => {
  documents.delete(blockOf(sellerId, userId));
  for (const show of showsOf(documents, sellerId)) {
    documents.delete(`${show}/blocked/${userId}`);
    showCommentsAgain(documents, show, userId);
  }
};

export const storeBlockHandlers: Handlers = {
  storeApiControllerAddUserToBlockList: ({ params: { sellerId, userId }, me, market: { documents } }) => {
    requireUser(me, sellerId);
    if (userId === sellerId) refuse('INVALID_ARGUMENT', 'You can not block yourself.');
    if (!documents.has(`profiles/${userId}`)) refuse('NOT_FOUND', 'This user does not exist.');
    const profile = profileCopy(documents, userId);
    documents.set(blockOf(sellerId, userId), { reason: 'seller_block', profile });
    // The app has no list of a store's blocked users: sellers unblock them in their own block list.
    documents.set(`profiles/${sellerId}/blocked/${userId}`, { profile, createdAt: Timestamp.now() });
    for (const show of showsOf(documents, sellerId)) hideComments(documents, show, userId);
  },
};
