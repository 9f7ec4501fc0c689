import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { QuietButton } from './QuietButton';
import type { GuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

/** The buttons for a guest who has just created an account. */
export const AccountCreatedFooter = ({
  onContinueShopping,
  onViewMyAccount,
}: Pick<GuestCheckoutSuccessActions, 'onContinueShopping' | 'onViewMyAccount'>) => (
  <>
    <Button title="Continue Shopping" backgroundColor={Colors.Black} onPress={onContinueShopping} />
    <QuietButton title="View My Account" onPress={onViewMyAccount} />
  </>
);
