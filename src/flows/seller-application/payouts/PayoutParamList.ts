import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** The pages of `SellerPayoutMethodScreens` by name. */
export type PayoutParamList = {
  _payout_method: undefined;
  _payout_withdraw: undefined;
  /** The amount is in dollars. */
  _payout_confirmation: { amount: number; note?: string };
  _payout_success: undefined;
};

export const usePayoutNavigation = () => useNavigation<StackNavigationProp<PayoutParamList>>();
