import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

export type PayoutParamList = {
  _payout_method: undefined;
  _payout_withdraw: undefined;
  /** The amount is in dollars. */
  _payout_confirmation: { amount: number; note?: string };
  /** `isFromEarlierTry`: an earlier attempt had succeeded, so nothing was paid out now. */
  _payout_success: { isFromEarlierTry?: boolean; onSeen?: () => unknown } | undefined;
};

export const usePayoutNavigation = () => useNavigation<StackNavigationProp<PayoutParamList>>();
