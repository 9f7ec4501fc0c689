import { nullable, record, text } from '@/domain/basics/shapes';
import { isDrawablePerson } from '@/domain/profile/isDrawablePerson';

/** The clips service passes on unread what a seller says of a clip. Single products are judged apart. */
export const isDrawableClip = record({
  profile: nullable(isDrawablePerson),
  sellerId: nullable(text),
  videoTitle: nullable(text),
  videoDescription: nullable(text),
  products: nullable(Array.isArray),
});
