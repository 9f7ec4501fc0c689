import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { privateMessageEventDataToChatMessage as convert } from './privateMessageEventDataToChatMessage';

const { Text, Picture, Order, SystemMessage } = ChatMessageType;
const json = JSON.stringify;
const notice = { type: 1, content: { text: 'Welcome' } };

test.each<[string, ChatMessageType, unknown, unknown]>([
  ['no content', Picture, null, {}],
  ['plain words', Text, 'hello', { text: 'hello' }],
  ['an empty text', Text, '', { text: 'own' }],
  ['an object without words', Text, '{}', { text: 'own' }],
  ['JSON inside the words', Text, json({ text: json({ text: 'inner' }) }), { text: 'inner' }],
  ['words that only begin like JSON', Text, json({ text: '{smile}' }), {}],
  ['a bare picture', Picture, json({ imageUrl: 'a' }), { imageUrl: 'a' }],
  ['a wrapped order', Order, json({ orderContent: { orderId: 'a' } }), { orderId: 'a' }],
  ['an empty wrapper', Picture, json({ imageContent: null }), {}],
  ['an object already', Order, { orderId: 'a' }, { orderId: 'a' }],
  ['a notice', SystemMessage, json(notice), notice],
])('the content of %s', (_name, messageType, content, expected) => {
  expect(convert({ messageType, content, text: 'own' }).content).toEqual(expected);
});

test('a quote that can not be read is left out, and the message still arrives', () => {
  expect(convert({ quoteMsg: '' }).quoteMsg).toBeNull();
  expect(convert({ quoteMsg: json({ clientId: 'a' }) }).quoteMsg).toEqual({ clientId: 'a' });
  expect(convert({ quoteMsg: '{', fromUserId: 'ann', createdAt: '1970-01-01T00:00:05Z' })).toMatchObject({
    quoteMsg: undefined,
    from: { userId: 'ann', name: '', avatar: '' },
    time: 5000,
  });
});
