import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { ListingThumbnail } from './ListingThumbnail';
import { ListingThumbnailContent } from './ListingThumbnailContent';
import { ListingThumbnailQuantityBadge } from './ListingThumbnailQuantityBadge';
import { PriceBadge } from './PriceBadge';
import { quantityInListing2 } from './quantityInListing2';

const listingOf = (fields: Partial<Listing>): Listing => ({ id: 'a', quantity: 9, ...fields });
const variantsOf = (...fields: Partial<ListingVariant>[]) =>
  fields.map((variant, i) => ({ id: String(i), quantity: 9, ...variant }));

/** All texts on the picture: first the price, then the stock. */
const textsOf = (listing: Listing, more: object) => {
  render(<ListingThumbnailContent listing={listing} size={100} {...more} />);
  return screen.queryAllByText(/./).map(({ props }) => props.children);
};

test.each<[string, Partial<Listing>, string[], object?]>([
  ['a regular price', { price: 20 }, ['$20.00']],
  ['a sale price', { price: 20, discountPrice: 15 }, ['$20.00', '$15.00']],
  ['a sale price that is not lower', { price: 20, discountPrice: 20 }, ['$20.00']],
  ['a free product', { price: 0 }, ['FREE']],
  ['a free event ticket', { price: 0 }, ['Enter'], { isEventTicket: true }],
  ['several variants', { price: -1, variants: variantsOf({ price: 25 }, { price: 10 }) }, ['$10.00']],
  [
    'a variant on sale',
    { variants: variantsOf({ price: 10, discountPrice: 8 }, { price: 25 }) },
    ['$10.00', '$8.00'],
  ],
  ['a free variant', { variants: variantsOf({ price: 0 }, { price: 10 }) }, ['$0.00']],
  [
    'a cheaper but hidden variant',
    { variants: variantsOf({ price: 5, hidden: true }, { price: 10 }) },
    ['$10.00'],
  ],
  ['a sold-out product', { price: 20, quantity: 0 }, ['SOLD OUT']],
  ['a product with two left', { price: 20, quantity: 2 }, ['$20.00', '2 LEFT'], { qtySuffix: 'LEFT' }],
  ['a product with four left', { price: 20, quantity: 4 }, ['$20.00']],
  ['a product with an unknown stock', { price: 20, quantity: undefined }, ['$20.00']],
  [
    'a product whose visible variants are sold out',
    { price: 20, variants: variantsOf({ quantity: 0 }, { quantity: 3, hidden: true }) },
    ['SOLD OUT'],
  ],
])('the thumbnail shows the right price and stock for %s', (_, fields, texts, more = {}) =>
  expect(textsOf(listingOf(fields), more)).toEqual(texts),
);

test('a listing with only hidden variants uses its own stock', () => {
  expect(quantityInListing2(7, variantsOf({ hidden: true }))).toBe(7);
});

test('a stock below zero is shown as 0', () => {
  render(<ListingThumbnailQuantityBadge count={-1} suffix="" />);
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('a price badge at its maximum width also has a rounded bottom right corner', () => {
  const corner = () => StyleSheet.flatten<ViewStyle>(screen.root.props.style);
  render(<PriceBadge priceInfo={{ displayText: { price: '$123,456,789.00' } }} />);
  const { maxWidth, borderBottomRightRadius } = corner();
  expect(borderBottomRightRadius).toBeUndefined();
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: maxWidth } } });
  expect(corner().borderBottomRightRadius).toBe(12);
});

test('a listing tile reacts to taps only if it has an `onPress`', () => {
  const onPress = jest.fn();
  const { rerender } = render(
    <ListingThumbnail listing={listingOf({ name: 'Moon Vase' })} size={100} onPress={onPress} />,
  );
  fireEvent.press(screen.getByText('Moon Vase'));
  rerender(<ListingThumbnail listing={listingOf({ name: 'Moon Vase' })} size={100} />);
  fireEvent.press(screen.getByText('Moon Vase'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
