import { currentUserHasClaim } from './currentUserHasClaim';

export const isCurrentUserGuest = async () => (await currentUserHasClaim('isGuest')) ?? false;
