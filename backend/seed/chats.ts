/*
 * Replays sample conversations through the same recordMessage and markRead handlers that the chat
 * backend exports, so rooms and read marks come from that code and not from hand-written
 * documents. seedChats takes the conversations in table order, lets messageOf turn each line into
 * a message type and a content object, and gives it a time counted from the conversation's age.
 * Shared products and orders are looked up in the documents, so listings and orders have to be
 * seeded before the chats.
 */
import { markRead, recordMessage } from '@backend/handlers/chat/chatRooms';
import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { orderContentOf, productContentOf } from '@/domain/chat/sharedContent';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import { DAY, HOUR, MINUTE, type Seeding } from './seeding';

/** A text, the buyer's order of a product, or a product of the store. */
type Said = string | { order: string } | { product: string };

/**
 * Both names are user ids. The seller's id is also the id of the store whose listings the
 * conversation can share.
 */
interface Conversation {
  buyer: string;
  seller: string;
  /** How long ago the conversation began, in ms. */
  age: number;
  /**
   * In speaking order. The index sets the time, 7 minutes per line, so the age has to be longer
   * than all the pauses together or the last lines would lie in the future.
   */
  lines: [who: 'buyer' | 'seller', said: Said][];
  /** Whether the last speaker's messages are still unread. */
  isUnread?: boolean;
}

/** The oldest first: message ids are counted up in this order, and the chat list sorts by them. */
const conversations: Conversation[] = [
  {
    buyer: 'ada',
    seller: 'fernstreet',
    age: 20 * DAY,
    lines: [
      ['buyer', 'My string of pearls is going soft at the top. Too much water?'],
      ['seller', 'Almost always. Let it dry out completely and water from below.'],
      ['buyer', 'Will do, thank you!'],
    ],
  },
  {
    buyer: 'ada',
    seller: 'paperlantern',
    age: 8 * DAY,
    lines: [
      ['buyer', 'The poems came today, and with a bookmark. Lovely.'],
      ['seller', 'Start with page 41. You will see why.'],
    ],
  },
  {
    buyer: 'olu',
    seller: 'lowhum',
    age: 4 * DAY,
    lines: [
      ['buyer', 'Do you sell spare ear pads for these?'],
      ['seller', 'We do, and the first pair is on us. Just write when yours wear out.'],
    ],
  },
  {
    buyer: 'june',
    seller: 'mossandclay',
    age: 2 * DAY,
    lines: [
      ['buyer', 'Can the teapot go in the dishwasher?'],
      ['seller', 'It can, but the glaze keeps its shine longer if you rinse it by hand.'],
    ],
  },
  {
    buyer: 'wren',
    seller: 'mossandclay',
    age: 5 * HOUR,
    isUnread: true,
    lines: [
      ['buyer', { order: 'midnight-mug' }],
      ['buyer', 'This one is a present. Could you leave the receipt out of the box?'],
    ],
  },
  {
    buyer: 'ada',
    seller: 'glowroom',
    age: 3 * HOUR,
    isUnread: true,
    lines: [
      ['buyer', { order: 'fig-candle' }],
      ['buyer', 'I have burned this one right down. Do you have anything a little warmer for winter?'],
      ['seller', 'Try the amber one. Same wax, same jar, and it smells like a log fire.'],
      ['seller', { product: 'amber-candle' }],
    ],
  },
];

const messageOf = (
  { documents, profile }: Seeding,
  { buyer, seller }: Conversation,
  from: string,
  said: Said,
) => {
  // Strings have to be handled first, because the "in" operator below throws a TypeError on a
  // string.
  if (typeof said === 'string')
    return { messageType: ChatMessageType.Text, text: said, content: { text: said } };
  if ('product' in said) {
    // The id comes last so that the listing carries the id from its path, whatever the stored
    // fields contain.
    const listing = { ...documents.get(`stores/${seller}/publicListings/${said.product}`), id: said.product };
    const content = productContentOf(listing, seller, profile(seller).storeFrontName);
    return { messageType: ChatMessageType.Product, content };
  }
  // If the buyer has ordered the product more than once, the first order in the list is shared.
  const [bought] = documents.list('orders', {
    where: [
      ['buyerId', '==', buyer],
      ['listingId', '==', said.order],
    ],
  });
  // Stops the seeding when the tables disagree, since an order message cannot be built without an
  // order.
  if (!bought) throw new Error(`In the seed ${buyer} has not bought "${said.order}"`);
  const order = { ...bought.data, id: bought.id, buyerName: fullDisplayName(profile(buyer)) };
  return { messageType: ChatMessageType.Order, content: orderContentOf(order, from) };
};

export const seedChats = (seeding: Seeding) => {
  const { documents, at } = seeding;
  for (const conversation of conversations) {
    const { buyer, seller, age, lines, isUnread } = conversation;
    for (const [index, [who, said]] of lines.entries()) {
      const [fromUserId, toUserId] = who === 'buyer' ? [buyer, seller] : [seller, buyer];
      const { content, ...message } = messageOf(seeding, conversation, fromUserId, said);
      // Built from the pair and the index, as in "seed-ada-glowroom-0", so it is the same on every
      // run. A second conversation between the same two users would repeat these ids.
      const clientId = `seed-${buyer}-${seller}-${index}`;
      // With an age of 3 hours, the fourth line is said at 21 - 180 = -159 minutes from now.
      const time = at(index * 7 * MINUTE - age).toDate();
      recordMessage(
        documents,
        { ...message, clientId, fromUserId, toUserId, content: JSON.stringify(content) },
        time,
      );
      // Whoever writes has read what came before. In an unread conversation this clears the
      // buyer's lines once the seller answers, and leaves just the lines since the last change of
      // speaker unread.
      markRead(documents, fromUserId, toUserId);
      if (!isUnread) markRead(documents, toUserId, fromUserId);
    }
  }
};
