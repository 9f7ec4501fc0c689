import { withTexts } from '@/domain/basics/shapes';

/** Whether a profile can be shown. It may come from another user's record, which the server doesn't check. */
export const isDisplayablePerson = withTexts(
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
