import { withTexts } from '@/domain/basics/shapes';

/** Whether a profile that strangers have written into their own records can be drawn. */
export const isDrawablePerson = withTexts(
  'id',
  'userId',
  'firstName',
  'lastName',
  'lastNameInitial',
  'storeFrontName',
  'username',
  'email',
  'avatar',
  'nftImageUrl',
);
