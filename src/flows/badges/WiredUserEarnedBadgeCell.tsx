import { useStore } from '@/appComponents/currentShow/useStore';
import { UserEarnedBadgeCell, type UserEarnedBadgeCellProps } from './UserEarnedBadgeCell';

/** Shows the store's current name, not the one that was stored with the badge. */
export const WiredUserEarnedBadgeCell = (props: Omit<UserEarnedBadgeCellProps, 'storeName'>) => (
  <UserEarnedBadgeCell {...props} storeName={useStore(props.userBadge.storeId, null)?.name ?? ''} />
);
