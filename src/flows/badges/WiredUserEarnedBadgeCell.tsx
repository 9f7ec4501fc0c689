import { useStore } from '@/appComponents/currentShow/useStore';
import { UserEarnedBadgeCell, type UserEarnedBadgeCellProps } from './UserEarnedBadgeCell';

/** Names the store as it is called now. */
export const WiredUserEarnedBadgeCell = (props: Omit<UserEarnedBadgeCellProps, 'storeName'>) => (
  <UserEarnedBadgeCell {...props} storeName={useStore(props.userBadge.storeId, null)?.name ?? ''} />
);
