import type { NotificationFlags } from '@/domain/profile/NotificationFlags';

type FlagTitles = [flag: keyof NotificationFlags, title: string][];

export const generalFlagTitles: FlagTitles = [
  ['notificationWatchedShowStart', 'User in your watchlist goes live'],
  ['notificationUpcomingShowDidCreate', 'New upcoming show is created'],
  ['notification2WayStreamStarted', 'Two Way stream started'],
  ['notificationYouAreMentioned', 'Someone mentions you'],
  ['notificationFollowedUserStarted', 'Seller begin to show'],
];

export const storeFlagTitles: FlagTitles = [
  ['notificationAddedToWatched', 'User adds you to their watchlist'],
  ['notificationYouAreFollowed', 'Someone follows you'],
  ['notificationUpcomingShowComment', 'Someone made comment on your upcoming show'],
];
