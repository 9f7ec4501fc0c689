import { listOf, nullable, number, record, type Shape, text } from '@/domain/basics/shapes';

const amounts = {
  price: nullable(number),
  discountPrice: nullable(number),
  quantity: nullable(number),
};
// The ids of an external shop may be numbers.
const id: Shape = (value) => text(value) || number(value);

/** The app lets a seller choose up to five products, but a clip from an external shop may have more. */
export const MOST_PRODUCTS_OF_CLIP = 50;

/**
 * Whether a clip's product can be displayed. The real clips service doesn't validate products; only the local backend
 * does.
 */
export const isDisplayableProduct = record({
  ...amounts,
  id,
  name: nullable(text),
  defaultImage: nullable(text),
  variants: nullable(listOf(record({ ...amounts, name: nullable(text) }))),
});
