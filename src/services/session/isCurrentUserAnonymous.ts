import { currentUserHasClaim } from './currentUserHasClaim';

export const isCurrentUserAnonymous = async () => (await currentUserHasClaim('isGuest')) ?? true;
