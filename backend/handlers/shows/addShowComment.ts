import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Market } from '@backend/market';
import type { ShowComment } from '@/domain/show/ShowComment';
import { newId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

type NewComment = Partial<ShowComment> & Pick<ShowComment, 'type' | 'userId'>;

/**
 * Adds a comment or an event to a show, given as a path like "liveStreams/id". Viewers of a live show receive it
 * immediately.
 * Does nothing if the show already has a comment with this id.
 */
export const addShowComment = (
  { documents, channels }: Pick<Market, 'documents' | 'channels'>,
  show: string,
  newComment: NewComment,
  id = newId(),
) => {
  const path = `${show}/comments/${id}`;
  if (documents.has(path)) return;
  const comment = {
    visibility: 'all',
    profile: profileCopy(documents, newComment.userId),
    ...newComment,
    createdAt: Timestamp.now(),
  };
  documents.set(path, comment);
  const [collection, showId] = show.split('/');
  if (collection === 'liveStreams' && comment.visibility === 'all')
    channels.publish(`comments-${showId}`, { ...comment, docId: id });
};
