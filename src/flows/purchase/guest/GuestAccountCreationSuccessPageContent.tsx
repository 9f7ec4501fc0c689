import { GuestAccountCreationSuccessResult } from './GuestAccountCreationSuccessResult';
import type { GuestAccountCreationSuccessParams } from './GuestAccountParams';
import { useGuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

const GuestAccountCreationSuccessPageContent = ({
  phoneNumber,
  email,
}: GuestAccountCreationSuccessParams) => {
  const { onContinueShopping, onViewMyAccount } = useGuestCheckoutSuccessActions({ phoneNumber, email });
  return <GuestAccountCreationSuccessResult {...{ phoneNumber, onContinueShopping, onViewMyAccount }} />;
};
export default GuestAccountCreationSuccessPageContent;
