import { html2text } from '@/components/html/html2text';
import type { Listing } from '@/domain/listing/Listing';
import { cleanDescription, shownDescription } from './descriptionText';
import { priceTexts } from './priceTexts';

const variants = [
  { id: 'a', price: 10 },
  { id: 'b', price: 20, discountPrice: 15 },
  { id: 'gift', price: 0 },
  { id: 'unpriced' },
  { id: 'hidden', price: 99, hidden: true },
];
const two = { price: -1, variants: variants.slice(0, 2) };
const all = { price: -1, variants };

test.each<[string, Partial<Listing>, object, [string, string?]]>([
  [
    'a range',
    {
      variants: [
        { id: 'a', price: 10 },
        { id: 'b', price: 20 },
      ],
    },
    {},
    ['$10.00 - $20.00'],
  ],
  ['a range on sale', two, {}, ['$10.00 - $15.00', '$10.00 - $20.00']],
  ['a sale', { price: 20, discountPrice: 15 }, {}, ['$15.00', '$20.00']],
  ['a gift', { price: 0 }, {}, ['FREE']],
  ['no price', { price: -1 }, {}, ['--']],
  ['the chosen variant', all, { variantId: 'b' }, ['$15.00', '$20.00']],
  ['a chosen gift', all, { variantId: 'gift' }, ['Free Entry']],
  ['a ticket without a price', all, { variantId: 'unpriced', isTicket: true }, ['Free Entry']],
  ['a variant without a price', all, { variantId: 'unpriced' }, ['--']],
  [
    'the range if a hidden variant is selected',
    two,
    { variantId: 'hidden' },
    ['$10.00 - $15.00', '$10.00 - $20.00'],
  ],
])('the price texts show %s', (_, listing, options, [price, originalPrice]) => {
  expect(priceTexts(listing, options)).toEqual({ price, originalPrice });
});

test('a long description is cut at 160 code units, but never inside a character, an entity or a tag', () => {
  const cut = (text: string) => shownDescription(cleanDescription(text), false).text;
  expect(shownDescription('a'.repeat(160), false)).toMatchObject({ isLong: false, text: 'a'.repeat(160) });
  expect(cut('a'.repeat(161))).toBe(`${'a'.repeat(160)}...`);
  expect(cut(`${'a'.repeat(159)}🎁b`)).toBe(`${'a'.repeat(159)}...`);
  expect(cut(`<p>${'a'.repeat(150)}</p><strong>b</strong>`)).toBe(`<p>${'a'.repeat(150)}...`);
  const sizes = '<table><tr><th>US</th></tr></table>';
  expect(cut(`<p>${'a'.repeat(135)} b.</p>\n${sizes}`)).toBe(`<p>${'a'.repeat(135)} b...`);
  expect(cut(`<p>${'a'.repeat(153)}&amp;b</p>`)).toBe(`<p>${'a'.repeat(153)}...`);
  expect(cut(' \n\n ')).toBe('');
  expect(cleanDescription('a\n\n\nb')).toBe('a\nb');
});

test.each([
  ['<b>Two</b>  <i>words</i>', 'Two words'],
  ['5 < 6 and 7 > 3', '5 3'],
  ['one\nline <>', 'one\nline <>'],
  [undefined, ''],
])('the HTML %p is converted to plain text', (html, text) => expect(html2text(html)).toBe(text));
