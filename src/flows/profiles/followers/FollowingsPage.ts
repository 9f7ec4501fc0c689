import { createFollowerFollowingPage } from './createFollowerFollowingPage';

export const FollowingsPage = createFollowerFollowingPage('followings');
