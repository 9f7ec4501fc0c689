import { createFollowerFollowingPage } from './createFollowerFollowingPage';

export const FollowersPage = createFollowerFollowingPage('followers');
