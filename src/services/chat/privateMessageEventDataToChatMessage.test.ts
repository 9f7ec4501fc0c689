import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { privateMessageEventDataToChatMessage as convert } from './privateMessageEventDataToChatMessage';

const { Text, Picture, Order, SystemMessage } = ChatMessageType;
const json = JSON.stringify;
const notice = { type: 1, content: { text: 'Welcome' } };

test.each<[string, ChatMessageType, unknown, unknown]>([
  ['missing', Picture, null, {}],
  ['plain text', Text, 'hello', { text: 'hello' }],
  ['an empty text', Text, '', { text: 'own' }],
  ['an object without text', Text, '{}', { text: 'own' }],
  ['an object with JSON in its text', Text, json({ text: json({ text: 'inner' }) }), { text: 'inner' }],
  ['an object whose text only begins like JSON', Text, json({ text: '{smile}' }), {}],
  ['a plain picture', Picture, json({ imageUrl: 'a' }), { imageUrl: 'a' }],
  ['a wrapped order', Order, json({ orderContent: { orderId: 'a' } }), { orderId: 'a' }],
  ['an empty wrapper', Picture, json({ imageContent: null }), {}],
  ['already parsed', Order, { orderId: 'a' }, { orderId: 'a' }],
  ['a system message', SystemMessage, json(notice), notice],
])('the message content is converted if it is %s', (_name, messageType, content, expected) => {
  expect(convert({ messageType, content, text: 'own' }).content).toEqual(expected);
});

test('an unreadable quote is left out, and the rest of the message is converted', () => {
  expect(convert({ quoteMsg: '' }).quoteMsg).toBeNull();
  expect(convert({ quoteMsg: json({ clientId: 'a' }) }).quoteMsg).toEqual({ clientId: 'a' });
  expect(convert({ quoteMsg: '{', fromUserId: 'ann', createdAt: '1970-01-01T00:00:05Z' })).toMatchObject({
    quoteMsg: undefined,
    from: { userId: 'ann', name: '', avatar: '' },
    time: 5000,
  });
});
