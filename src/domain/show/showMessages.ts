import type { Profile } from '@/domain/profile/Profile';
import type { ShowComment } from './ShowComment';

/** Somebody likes the show. */
export interface LightingBoltMessage {
  type: 'lightingBolt';
  /** By the sender's clock, in ms. */
  ts: number;
  uid: string;
}

/** A new comment: the document's fields, with times as JSON has them, and its id. */
export type CommentChannelMessage = ShowComment & { docId: string };

export interface ChatUpvoteMessage {
  /** The stream's and the comment's id, joined by "_". */
  id: string;
  /** Under which this event is drawn. */
  docId: string;
  commentId: string;
  totalUpvotes: number;
  latestUpvoters: (Pick<Profile, 'avatar' | 'firstName'> & { lastNameInitial: string })[];
  userId: string;
  profile: Partial<Profile>;
  createdAt: string;
}

/** A user among whom the host picks one at random. */
export type PickerUser = Partial<Profile> & Pick<Profile, 'id'>;

/** What the host's random picker shows. */
export type RandomPickerMessage = { showId: string } & (
  | { type: 'inactive' }
  | { type: 'rolling'; users: PickerUser[] }
  | { type: 'showingResult'; user: PickerUser }
);
