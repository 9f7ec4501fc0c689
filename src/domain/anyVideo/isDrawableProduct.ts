import { listOf, nullable, number, record, type Shape, text } from '@/domain/basics/shapes';

const amounts = {
  price: nullable(number),
  discountPrice: nullable(number),
  quantity: nullable(number),
};
// A partner's shop may number its products.
const id: Shape = (value) => text(value) || number(value);

/** The app lets a seller choose five; an outside shop's clip may name more. */
export const MOST_PRODUCTS_OF_CLIP = 50;

/** Sellers send a clip's products as they like, and everybody's player draws them. */
export const isDrawableProduct = record({
  ...amounts,
  id,
  name: nullable(text),
  defaultImage: nullable(text),
  variants: nullable(listOf(record({ ...amounts, name: nullable(text) }))),
});
