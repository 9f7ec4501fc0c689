import {
  listOf,
  nullable,
  number,
  record,
  type Shape,
  tagged,
  text,
  withTexts,
} from '@/domain/basics/shapes';
import { isDisplayablePerson as person } from '@/domain/profile/isDisplayablePerson';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowComment } from './ShowComment';

/** Anybody in a channel can send anything, so a type guard checks the displayed fields of each kind of message. */
export type MessageTest<Message> = (value: unknown) => value is Message;
const testOf = <Message>(shape: Shape) => shape as MessageTest<Message>;

/** A user likes the show. */
export interface LightingBoltMessage {
  type: 'lightingBolt';
  /** By the sender's clock, in ms. */
  ts: number;
  uid: string;
}
export const isLightingBolt = testOf<LightingBoltMessage>(record({ uid: text }));

/** A new comment: the document's fields, with timestamps as plain JSON, and its id. */
export type CommentChannelMessage = ShowComment & { docId: string };

const somebody = nullable(person);
const product = nullable(withTexts('name', 'defaultImage'));
const mentions = listOf(record({ userId: text, offset: number, length: number, profile: somebody }));
const anyComment = {
  type: text,
  docId: text,
  userId: nullable(text),
  content: nullable(text),
  upvoteCount: nullable(number),
  profile: somebody,
  info: nullable(
    record({
      nftImageUrl: nullable(text),
      purchaseProduct: product,
      purchaseQuantity: nullable(number),
      tipAmount: nullable(number),
    }),
  ),
};
const commentKinds: Record<ShowComment['type'], Record<string, Shape>> = {
  comment: { content: text, mentions: nullable(mentions) },
  userEnter: { inviteBy: somebody },
  userFollow: { followingUser: somebody },
  purchase: {},
  share: {},
  tip: {},
  badgeEarned: {
    userBadge: record({ badge: nullable(withTexts('name', 'url')), editionNo: nullable(number) }),
  },
  gifting: { sender: somebody, receiver: somebody, listing: product },
  wave: { wavingUser: somebody, wavedToUserIds: nullable(listOf(text)) },
  wavedToUserEnter: { wavedToUser: somebody, wavingUser: somebody },
  giveawayComment: {
    status: text,
    giveawayItem: nullable(withTexts('title', 'coverImage')),
    entrant: somebody,
    seller: somebody,
  },
};
export const isComment = testOf<CommentChannelMessage>(tagged(anyComment, commentKinds));

export interface ChatUpvoteMessage {
  /** The stream's and the comment's id, joined by "_". */
  id: string;
  /** The key of the upvote's animation. */
  docId: string;
  commentId: string;
  totalUpvotes: number;
  latestUpvoters: (Pick<Profile, 'avatar' | 'firstName'> & { lastNameInitial: string })[];
  userId: string;
  profile: Partial<Profile>;
  createdAt: string;
}
export const isUpvote = testOf<ChatUpvoteMessage>(
  record({ docId: text, commentId: text, totalUpvotes: number, latestUpvoters: listOf(person) }),
);

/** A candidate in the host's random picker. */
export type PickerUser = Partial<Profile> & Pick<Profile, 'id'>;

/** What the host's random picker shows. */
export type RandomPickerMessage = { showId: string } & (
  | { type: 'inactive' }
  | { type: 'rolling'; users: PickerUser[] }
  | { type: 'showingResult'; user: PickerUser }
);
export const isRandomPickerMessage = testOf<RandomPickerMessage>(
  tagged({ showId: text }, { rolling: { users: listOf(person) }, showingResult: { user: person } }),
);
