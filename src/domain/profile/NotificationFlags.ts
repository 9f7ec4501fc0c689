/** Which kinds of push messages a user wants. A flag that was never written counts as on. */
export interface NotificationFlags {
  notificationWatchedShowStart?: boolean;
  notificationUpcomingShowDidCreate?: boolean;
  notification2WayStreamStarted?: boolean;
  notificationYouAreMentioned?: boolean;
  notificationFollowedUserStarted?: boolean;
  notificationAddedToWatched?: boolean;
  notificationYouAreFollowed?: boolean;
  notificationUpcomingShowComment?: boolean;
}
