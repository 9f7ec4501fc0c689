import { type ChatMessage, ChatMessageType, MsgSendStatus } from '@/domain/chat/ChatMessage';
import { getQuotedMessage, isDisplayable } from '@/domain/chat/isDisplayable';
import { fitMedia } from './bubbles/bubbleShapes';
import { nextInputText } from './composer/nextInputText';
import { shareMenuEntries } from './composer/shareMenuEntries';
import { buildChatListItems, keyOfItem } from './list/chatListItems';
import { makeBubblePath, positionMenu } from './menu/menuGeometry';
import { menuItemsFor } from './menu/menuItems';
import { myCollectionItemsMerged } from './pickers/myCollectionItems';

const { Text, Picture, Video, Order, Product, SystemMessage } = ChatMessageType;
const message = (type: number, content: unknown = {}, more: object = {}) =>
  ({ type, content, ...more }) as ChatMessage;

test.each([
  ['the Return key', 'hello', 'hello\n', 'hello'],
  ['a paste that ends with a line break', 'a', 'a b\r\n', 'a b'],
  ['a paste of two lines', '', 'a\nb\n', 'a\nb'],
  ['deleting the last letter of line two', 'a\nb', 'a\n', 'a\n'],
])(
  'the composer removes only a new line break at the end of the text, after %s',
  (_name, before, changed, shown) => {
    expect(nextInputText(before, changed)).toBe(shown);
  },
);

test.each([
  [false, true, 'share-order-purchased share-collection'],
  [true, false, 'share-order-sold share-store-fav'],
  [true, true, 'share-order-sold share-order-purchased share-store-fav'],
])(
  'the share menu depends on whether the user is a seller (%s) and has bought from the other user (%s)',
  (isSeller, hasBought, types) => {
    expect(
      shareMenuEntries({ isSeller, hasBought })
        .slice(2)
        .map(([type]) => type)
        .join(' '),
    ).toBe(types);
  },
);

test.each<[string, ChatMessage, boolean, string]>([
  [
    'the user’s own failed text',
    message(Text, {}, { sendStatus: MsgSendStatus.fail }),
    true,
    'reply copy remove',
  ],
  ['a received picture', message(Picture), false, 'reply copy profile report'],
  ['a received video', message(Video), false, 'reply profile report'],
  ['a received order', message(Order), false, 'reply profile'],
  ['a notice', message(SystemMessage, { type: 1 }), false, 'copy profile'],
  ['an announcement', message(SystemMessage, { type: 2 }), false, 'profile'],
])(
  'before the room is joined, the menu enables only the possible actions for %s',
  (_name, pressed, isOwn, enabled) => {
    const items = menuItemsFor(pressed, { isOwn, isJoined: false }).filter(({ disabled }) => !disabled);
    expect(items.map(({ type }) => type).join(' ')).toBe(enabled);
  },
);

test.each([
  [
    'centred above the bubble',
    'left',
    [100, 300, 200, 40],
    { x: 100, y: 248, placement: 'top', pointerOffsetX: 100 },
  ],
  [
    'at the left edge of a short bubble on the left',
    'left',
    [15, 300, 50, 40],
    { x: 15, pointerOffsetX: 25 },
  ],
  [
    'at the right edge of the list for a short bubble on the right',
    'right',
    [335, 300, 50, 40],
    { x: 200, pointerOffsetX: 160 },
  ],
  ['below a bubble at the top of the list', 'left', [100, 60, 200, 40], { y: 100, placement: 'bottom' }],
  ['above a bubble that fills the list', 'left', [100, 60, 200, 560], { y: 8, placement: 'top' }],
] as const)('the menu of a chat bubble is placed %s', (_name, alignment, [x, y, width, height], place) => {
  const list = { x: 0, y: 50, width: 400, height: 600 };
  expect(positionMenu(list, { x, y, width, height }, { width: 200, height: 40 }, 6, alignment)).toMatchObject(
    place,
  );
});

test.each([
  [
    'bottom',
    'M1 9 A8 8 0 0 1 9 1 L91 1 A8 8 0 0 1 99 9 L99 31 A8 8 0 0 1 91 39 L51 39 L46 45 L41 39 L9 39 A8 8 0 0 1 1 31 z',
  ],
  [
    'top',
    'M1 15 A8 8 0 0 1 9 7 L41 7 L46 1 L51 7 L91 7 A8 8 0 0 1 99 15 L99 37 A8 8 0 0 1 91 45 L9 45 A8 8 0 0 1 1 37 z',
  ],
] as const)('the menu’s outline has its pointer at the %s', (pointerLocation, path) => {
  const pointer = { pointerWidth: 10, pointerHeight: 6, pointerOffsetX: 50, pointerLocation };
  expect(makeBubblePath({ width: 100, height: 46, radius: 8, strokeWidth: 2, ...pointer })).toBe(path);
});

test.each([
  [2000, 500, 220, 55],
  [300, 3000, 22, 220],
  [0, 0, 100, 100],
])('a picture of %d by %d is shown at %d by %d', (width, height, shownWidth, shownHeight) => {
  expect(fitMedia({ width, height }, 220)).toEqual({ width: shownWidth, height: shownHeight });
});

test('consecutive messages of one day get a date heading, and a message that can’t be displayed adds none', () => {
  const at = (day: number, messageId: number, content: unknown = {}) =>
    message(Text, content, { messageId, clientId: 'local', time: new Date(2020, 0, day, 12).getTime() });
  expect(
    buildChatListItems([at(2, -1), at(9, 4, null), at(2, 3), at(1, 2), at(2, 1)]).map(keyOfItem),
  ).toEqual([
    'local',
    '3',
    'section:THU JAN 2ND 2020:0',
    '2',
    'section:WED JAN 1ST 2020:1',
    '1',
    'section:THU JAN 2ND 2020:2',
  ]);
});

test.each<[string, ChatMessage, boolean]>([
  ['an order without any data can be displayed', message(Order), true],
  ['an order with a text as its price can be displayed', message(Order, { price: 'free' }), true],
  ['a message of an unknown type can’t be displayed', message(9), false],
  ['a picture message with a text as its content can’t be displayed', message(Picture, 'hello'), false],
  ['a product with an object as its name can’t be displayed', message(Product, { name: {} }), false],
  [
    'an order with an object as its date can’t be displayed',
    message(Order, { orderDate: { toString: 1 } }),
    false,
  ],
  ['a product with null as a variant can’t be displayed', message(Product, { variants: [null] }), false],
])('%s', (_name, received, displayable) => {
  expect(isDisplayable(received)).toBe(displayable);
});

test('a quoted message without a sender or content is ignored', () => {
  const sound = message(Text, {}, { from: { userId: 'bo' } });
  const quotes = [sound, message(Text), { ...sound, content: undefined }, 7];
  expect(quotes.map((quoteMsg) => getQuotedMessage(message(Text, {}, { quoteMsg }))).filter(Boolean)).toEqual(
    [sound],
  );
});

test('a collection has one item per listing, at the position of its first order', () => {
  const orders = ['mug', 'vase', 'mug'].map((id, place) => ({
    id: `${place}`,
    listingSnapshot: { id },
    store: { name: 'Clay' },
  }));
  expect(myCollectionItemsMerged(orders)).toMatchObject([
    { listing: { id: 'mug', storeFrontName: 'Clay' }, orders: [{ id: '0' }, { id: '2' }] },
    { listing: { id: 'vase' }, orders: [{ id: '1' }] },
  ]);
});
