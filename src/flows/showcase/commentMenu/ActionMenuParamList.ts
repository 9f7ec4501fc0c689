import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { SendBadgeParams } from '@/flows/showcase/sendBadge/SendBadgeScreen';
import type { ExtendedComment } from './ExtendedComment';

export interface MainActionMenuParams {
  show: CurrentShow;
  comment: ExtendedComment;
  /** Of the menu's column, in points. */
  contentWidth: number;
  storeSellerId: string | undefined;
}
export interface UserActionsParams {
  show: CurrentShow;
  /** The host's, which is the store's too. */
  sellerId: string;
  targetUser: Profile;
}

/** The menu's own screens, apart from the app's. */
export type ActionMenuParamList = {
  _main: MainActionMenuParams;
  _sendBadge: SendBadgeParams;
  _userActions: UserActionsParams;
};
