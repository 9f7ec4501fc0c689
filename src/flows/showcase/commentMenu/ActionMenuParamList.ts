import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { SendBadgeParams } from '@/flows/showcase/sendBadge/SendBadgeScreen';
import type { ExtendedComment } from './ExtendedComment';

export interface MainActionMenuParams {
  show: CurrentShow;
  comment: ExtendedComment;
  /** Width of the menu's column, in points. */
  contentWidth: number;
  storeSellerId: string | undefined;
}
export interface UserActionsParams {
  show: CurrentShow;
  /** The host's user id, which is also the id of their store. */
  sellerId: string;
  targetUser: Profile;
}

/** The screens of the menu's own navigator, which is separate from the app's. */
export type ActionMenuParamList = {
  _main: MainActionMenuParams;
  _sendBadge: SendBadgeParams;
  _userActions: UserActionsParams;
};
