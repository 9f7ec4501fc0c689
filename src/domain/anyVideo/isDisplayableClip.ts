import { nullable, record, text } from '@/domain/basics/shapes';
import { isDisplayablePerson } from '@/domain/profile/isDisplayablePerson';

/** Whether a clip can be shown: the clips service doesn't check sellers' data. Products are checked one by one. */
export const isDisplayableClip = record({
  profile: nullable(isDisplayablePerson),
  sellerId: nullable(text),
  videoTitle: nullable(text),
  videoDescription: nullable(text),
  products: nullable(Array.isArray),
});
