/*
 * Builds the items of the home feed from five sources: clips, live shows, reviews, replays and
 * previews. Each source has a function that turns its records into the same basic shape through
 * feedOf and adds its own type and content. homeFeedItems runs them all, mixes the results in turn
 * and drops the authors whom the user has blocked. Nothing is stored here; paging and the order of
 * a session are left to the caller.
 */
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { liveShows, upcomingShows } from '@backend/handlers/search/discovery';
import { isGated } from '@backend/handlers/shows/admissions';
import type { Account, Documents } from '@backend/market';
import type { FeedClip, FeedItem } from '@/api/models/feeds';
import type { LiveStream } from '@/domain/show/LiveStream';
import { publicReviews } from './videoMessageSearch';

interface Look {
  documents: Documents;
  me: Account | null;
}

/**
 * Callers put the kind before the id, as in "clip-7" and "live-7", because records of different
 * collections may share an id while feed ids stand together in one list. The userId comes after
 * the profile, so it is the one given here; the check for blocked authors relies on it.
 */
const feedOf = ({ documents }: Look, id: string, userId: string, feedCreatedAt: unknown) => ({
  feedId: id,
  feedCreatedAt: feedCreatedAt as FeedItem['feedCreatedAt'],
  author: { ...profileCopy(documents, userId), userId },
});
/**
 * Picks the few fields that the feed needs, so that the rest of the show's record isn't sent with
 * it. Live shows and replays share this shape.
 */
const feedLiveStream = (liveStreamId: string, show: object) => {
  const { title, background, masterPlaylist }: Partial<LiveStream> = show;
  return { liveStreamId, title, background, masterPlaylist };
};

const clips = (look: Look): FeedItem[] =>
  look.documents
    .list('clips', {
      where: [
        ['metaData.status', '==', 'processed'],
        ['metaData.isPrivate', '==', false],
      ],
      order: [['createdAt', 'desc']],
    })
    .map(({ id, data }) => ({
      ...feedOf(look, `clip-${id}`, String(data.sellerId), data.createdAt),
      feedType: 'KES_CLIP',
      kesClip: {
        ...(data.metaData as Omit<FeedClip, 'cdnUrl' | 'kesClipId'>),
        kesClipId: id,
        cdnUrl: String(data.cdnUrl),
        fileType: String(data.fileType),
      },
    }));

/** Leaves out gated shows, as the feed plays automatically. */
const onAir = (look: Look): FeedItem[] =>
  liveShows(look)
    .filter(({ liveStream }) => !isGated(liveStream))
    .map(({ liveStreamId: id, liveStream }) => ({
      ...feedOf(look, `live-${id}`, liveStream.primary.userId, liveStream.startedAt),
      feedType: 'LIVE',
      liveStream: feedLiveStream(id, liveStream),
    }));

/**
 * Takes the order out of the review and passes on only its listing. A review without an order
 * still appears, with no listing.
 */
const reviews = (look: Look): FeedItem[] =>
  publicReviews(look).map(({ id, order, ...review }) => ({
    ...feedOf(look, `review-${id}`, review.userIdFrom, review.createdAt),
    feedType: 'REVIEW',
    review: {
      ...review,
      reviewId: id,
      listingId: order?.listingId,
      listingSnapshot: order?.listingSnapshot,
    },
  }));

/**
 * Asks for the permission "all" in the query, so replays of restricted shows stay out of the feed,
 * as gated live shows do.
 */
const replays = (look: Look): FeedItem[] =>
  look.documents
    .list('liveStreams', {
      where: [
        ['primary.status.finished', '==', true],
        ['permission', '==', 'all'],
        ['masterPlaylist', '>', ''],
      ],
    })
    .map(({ id, data }) => ({ ...(data as Omit<LiveStream, 'id'>), id }))
    .map((show) => ({
      ...feedOf(look, `replay-${show.id}`, show.primary.userId, show.startedAt),
      feedType: 'REPLAY',
      liveStream: feedLiveStream(show.id, show),
    }));

/**
 * An announced show without a preview video has nothing to play in the feed and is left out.
 */
const previews = (look: Look): FeedItem[] =>
  upcomingShows(look)
    .filter(({ upcomingShow }) => upcomingShow.previewVideoURL)
    .map(({ upcomingShowId, upcomingShow }) => ({
      ...feedOf(look, `preview-${upcomingShowId}`, upcomingShow.user.id, upcomingShow.createdAt),
      feedType: 'PREVIEW',
      upcomingShow: { ...upcomingShow, upcomingShowId },
    }));

/** Returns feeds of all kinds, one of each kind in turn. */
export const homeFeedItems = (look: Look): FeedItem[] => {
  const { documents, me } = look;
  const kinds = [clips, onAir, reviews, replays, previews].map((find) => find(look));
  const rounds = Math.max(...kinds.map(({ length }) => length));
  // Round n takes the item at position n of each kind, and kinds that have run out add nothing.
  // With two clips, no live show and one review, the result is clip, review, clip. Blocked authors
  // are removed after the mixing, so two items of one kind can then be neighbours.
  return Array.from({ length: rounds }, (_, round) => kinds.flatMap((kind) => kind[round] ?? []))
    .flat()
    .filter(({ author }) => !me || !documents.has(`profiles/${me.uid}/blocked/${author.userId}`));
};
