import type { Documents } from '@backend/market';

const changeVisibility = (documents: Documents, show: string, userId: string, from: string, to: string) => {
  const where: [string, '==', string][] = [
    ['userId', '==', userId],
    // Events, such as a purchase or a tip, stay visible.
    ['type', '==', 'comment'],
    ['visibility', '==', from],
  ];
  for (const { id } of documents.list(`${show}/comments`, { where }))
    documents.update(`${show}/comments/${id}`, { visibility: to });
};

/** Hides the comments that a blocked user has posted in a show so far. `show` is a path like "liveStreams/id". */
export const hideComments = (documents: Documents, show: string, userId: string) =>
  changeVisibility(documents, show, userId, 'all', 'blockedBySeller');
export const showCommentsAgain = (documents: Documents, show: string, userId: string) =>
  changeVisibility(documents, show, userId, 'blockedBySeller', 'all');
