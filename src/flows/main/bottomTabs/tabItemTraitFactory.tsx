import { Suspense } from 'react';
import type { TabItemTrait } from '@/components/navigation/bottomTabs/TabItemTrait';
import { DiscoverIcon, FeedIcon, MessagesIcon, ShopIcon } from '@/components/navigation/bottomTabs/tabIcons';
import { UnreadMessageCountBadge } from './UnreadMessageCountBadge';
import { UserIcon } from './UserIcon';
import { UserTabAvatar } from './UserTabAvatar';

const VideoFeedsTabItemTrait: TabItemTrait = { getTitle: () => 'Feed', getIconComponent: () => FeedIcon };

const DiscoveryTabItemTrait: TabItemTrait = {
  getTitle: () => 'Discover',
  getIconComponent: () => DiscoverIcon,
};

/** The avatar covers the icon, which only reserves the space. */
const UserTabItemTrait: TabItemTrait = {
  getTitle: () => undefined,
  getIconComponent: () => UserTabIcon,
  render: (focused) => (
    <Suspense>
      <UserTabAvatar focused={focused} />
    </Suspense>
  ),
};
const UserTabIcon = () => <UserIcon />;

const ClipsTabItemTrait: TabItemTrait = { getTitle: () => 'Clips', getIconComponent: () => FeedIcon };

const ShopTabItemTrait: TabItemTrait = { getTitle: () => 'Shop', getIconComponent: () => ShopIcon };

const CommunityTabItemTrait: TabItemTrait = {
  getTitle: () => 'Messages',
  getIconComponent: () => MessagesIcon,
  render: (focused, renderInfo) => !focused && <UnreadMessageCountBadge renderInfo={renderInfo} />,
  renderBadge: (props) => <UnreadMessageCountBadge {...props} />,
};

/** The main tabs by route name. */
export const tabItemTraitFactory: Record<string, TabItemTrait> = {
  videoFeeds: VideoFeedsTabItemTrait,
  discovery: DiscoveryTabItemTrait,
  user: UserTabItemTrait,
  videoClips: ClipsTabItemTrait,
  shop: ShopTabItemTrait,
  community: CommunityTabItemTrait,
};
