import { listOf, nullable, number, record, type Shape, text } from '@/domain/basics/shapes';
import { type ChatMessage, ChatMessageType } from './ChatMessage';

const words = nullable(text);
const amount = nullable(number);
const wordsOrAmount: Shape = (value) => words(value) || amount(value);
const media = { width: amount, height: amount, localFileUri: words };
const prices = { price: amount, discountPrice: amount };

const contents = new Map<unknown, Shape>([
  [ChatMessageType.Text, record({})],
  [ChatMessageType.Picture, record({ ...media, imageUrl: words, thumbnailUrl: words })],
  [
    ChatMessageType.Video,
    record({ ...media, videoUrl: words, thumbnail: nullable(record({ ...media, url: words })) }),
  ],
  [
    ChatMessageType.Order,
    record({
      orderId: words,
      orderNumber: wordsOrAmount,
      orderDate: wordsOrAmount,
      orderTitle: words,
      imageUrl: words,
      price: wordsOrAmount,
      sellerName: words,
      buyerName: words,
    }),
  ],
  [
    ChatMessageType.Product,
    record({
      ...prices,
      id: words,
      storeId: words,
      name: words,
      imageUrl: words,
      variants: nullable(listOf(record(prices))),
    }),
  ],
  [
    ChatMessageType.SystemMessage,
    record({
      content: nullable(
        record({
          text: words,
          buyerId: words,
          buyerName: words,
          sellerName: words,
          orderId: words,
          orderNumber: wordsOrAmount,
        }),
      ),
    }),
  ],
]);

/** Whether a message can be shown. The server doesn't check its content, so the other user can send anything. */
export const isDisplayable = ({ type, content }: ChatMessage) => contents.get(type)?.(content) ?? false;

/** The message to which this one replies, if it has the fields that are needed to show it. */
export const getQuotedMessage = ({ quoteMsg }: ChatMessage) =>
  quoteMsg?.content && record({ userId: text, name: words })(quoteMsg.from) ? quoteMsg : undefined;
