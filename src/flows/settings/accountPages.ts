import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const ProfileSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./profile/ProfileSettingsPageContent')),
  { title: 'Profile Info' },
);
export const ProfilePage = wrapLazyNavigatorScreen(
  lazy(() => import('@/flows/profiles/page/ProfilePageContentWrapper')),
  { headerShown: false },
);
export const NotificationSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./notifications/NotificationSettingsPageContent')),
  { title: 'Notifications' },
);
export const ReceivedThankYouVideosPage = wrapLazyNavigatorScreen(
  lazy(() => import('./thankYous/ReceivedThankYouVideosPageContent')),
  { title: 'Received Thank Yous' },
);
export const BlockedUsersPage = wrapLazyNavigatorScreen(
  lazy(() => import('./blockedUsers/BlockedUsersPageContent')),
  { title: 'Blocked List' },
);
export const ReferralsPage = wrapLazyNavigatorScreen(
  lazy(() => import('@/flows/referralGifting/referrals/ReferralsPageContent')),
  { title: 'Referrals' },
);
