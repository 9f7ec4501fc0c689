import { listOf, nullable, number, record, type Shape, text } from '@/domain/basics/shapes';
import { type ChatMessage, ChatMessageType } from './ChatMessage';

const optionalText = nullable(text);
const amount = nullable(number);
const textOrAmount: Shape = (value) => optionalText(value) || amount(value);
const media = { width: amount, height: amount, localFileUri: optionalText };
const prices = { price: amount, discountPrice: amount };

const contents = new Map<unknown, Shape>([
  [ChatMessageType.Text, record({})],
  [ChatMessageType.Picture, record({ ...media, imageUrl: optionalText, thumbnailUrl: optionalText })],
  [
    ChatMessageType.Video,
    record({
      ...media,
      videoUrl: optionalText,
      thumbnail: nullable(record({ ...media, url: optionalText })),
    }),
  ],
  [
    ChatMessageType.Order,
    record({
      orderId: optionalText,
      orderNumber: textOrAmount,
      orderDate: textOrAmount,
      orderTitle: optionalText,
      imageUrl: optionalText,
      price: textOrAmount,
      sellerName: optionalText,
      buyerName: optionalText,
    }),
  ],
  [
    ChatMessageType.Product,
    record({
      ...prices,
      id: optionalText,
      storeId: optionalText,
      name: optionalText,
      imageUrl: optionalText,
      variants: nullable(listOf(record(prices))),
    }),
  ],
  [
    ChatMessageType.SystemMessage,
    record({
      content: nullable(
        record({
          text: optionalText,
          buyerId: optionalText,
          buyerName: optionalText,
          sellerName: optionalText,
          orderId: optionalText,
          orderNumber: textOrAmount,
        }),
      ),
    }),
  ],
]);

/** Whether a message can be shown. The server doesn't check its content, so the other user can send anything. */
export const isDisplayable = ({ type, content }: ChatMessage) => contents.get(type)?.(content) ?? false;

/** The message to which this one replies, if it has the fields that are needed to show it. */
export const getQuotedMessage = ({ quoteMsg }: ChatMessage) =>
  quoteMsg?.content && record({ userId: text, name: optionalText })(quoteMsg.from) ? quoteMsg : undefined;
