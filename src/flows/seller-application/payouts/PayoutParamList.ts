import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** The pages of `SellerPayoutMethodScreens` by name. */
export type PayoutParamList = {
  _payout_method: undefined;
  _payout_withdraw: undefined;
  /** The amount is in dollars. */
  _payout_confirmation: { amount: number; note?: string };
  /** The answer to an earlier try was lost, or came when its page had gone: nothing was paid out now. */
  _payout_success: { isFromEarlierTry?: boolean; onSeen?: () => unknown } | undefined;
};

export const usePayoutNavigation = () => useNavigation<StackNavigationProp<PayoutParamList>>();
