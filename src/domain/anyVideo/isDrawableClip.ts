import { nullable, record, text } from '@/domain/basics/shapes';
import { isDrawablePerson } from '@/domain/profile/isDrawablePerson';

/** Whether a clip can be shown: the clips service doesn't check sellers' data. Products are checked one by one. */
export const isDrawableClip = record({
  profile: nullable(isDrawablePerson),
  sellerId: nullable(text),
  videoTitle: nullable(text),
  videoDescription: nullable(text),
  products: nullable(Array.isArray),
});
