import { type GuestCheckoutSuccessProps, GuestCheckoutSuccessResult } from './GuestCheckoutSuccessResult';
import { useGuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

export const WiredGuestCheckoutSuccessResult = ({
  fromApplePay,
  ...result
}: GuestCheckoutSuccessProps & { fromApplePay?: boolean }) => {
  const { phoneNumber, email, firstName, lastName } = result;
  const actions = useGuestCheckoutSuccessActions({ fromApplePay, phoneNumber, email, firstName, lastName });
  return <GuestCheckoutSuccessResult {...result} {...actions} />;
};
