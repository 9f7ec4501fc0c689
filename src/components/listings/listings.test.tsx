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
  ['a price', { price: 20 }, ['$20.00']],
  ['a sale', { price: 20, discountPrice: 15 }, ['$20.00', '$15.00']],
  ['a sale that saves nothing', { price: 20, discountPrice: 20 }, ['$20.00']],
  ['a gift', { price: 0 }, ['FREE']],
  ['a free ticket', { price: 0 }, ['Enter'], { isEventTicket: true }],
  ['variants', { price: -1, variants: variantsOf({ price: 25 }, { price: 10 }) }, ['$10.00']],
  [
    'one variant on sale',
    { variants: variantsOf({ price: 10, discountPrice: 8 }, { price: 25 }) },
    ['$10.00', '$8.00'],
  ],
  ['a variant for nothing', { variants: variantsOf({ price: 0 }, { price: 10 }) }, ['$0.00']],
  ['a hidden bargain', { variants: variantsOf({ price: 5, hidden: true }, { price: 10 }) }, ['$10.00']],
  ['nothing left', { price: 20, quantity: 0 }, ['SOLD OUT']],
  ['the last two', { price: 20, quantity: 2 }, ['$20.00', '2 LEFT'], { qtySuffix: 'LEFT' }],
  ['four', { price: 20, quantity: 4 }, ['$20.00']],
  ['an unknown stock', { price: 20, quantity: undefined }, ['$20.00']],
  [
    'no variant left',
    { price: 20, variants: variantsOf({ quantity: 0 }, { quantity: 3, hidden: true }) },
    ['SOLD OUT'],
  ],
])('%s', (_, fields, texts, more = {}) => expect(textsOf(listingOf(fields), more)).toEqual(texts));

test('only hidden variants leave the listing its own stock', () => {
  expect(quantityInListing2(7, variantsOf({ hidden: true }))).toBe(7);
});

test('a stock below zero reads 0', () => {
  render(<ListingThumbnailQuantityBadge count={-1} suffix="" />);
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('a price that fills its badge rounds the far corner as well', () => {
  const corner = () => StyleSheet.flatten<ViewStyle>(screen.root.props.style);
  render(<PriceBadge priceInfo={{ displayText: { price: '$123,456,789.00' } }} />);
  const { maxWidth, borderBottomRightRadius } = corner();
  expect(borderBottomRightRadius).toBeUndefined();
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: maxWidth } } });
  expect(corner().borderBottomRightRadius).toBe(12);
});

test('a tile answers taps only when it leads somewhere', () => {
  const onPress = jest.fn();
  const { rerender } = render(
    <ListingThumbnail listing={listingOf({ name: 'Moon Vase' })} size={100} onPress={onPress} />,
  );
  fireEvent.press(screen.getByText('Moon Vase'));
  rerender(<ListingThumbnail listing={listingOf({ name: 'Moon Vase' })} size={100} />);
  fireEvent.press(screen.getByText('Moon Vase'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
