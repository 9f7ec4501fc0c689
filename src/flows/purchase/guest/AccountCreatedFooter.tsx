import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { QuietButton } from './QuietButton';
import type { GuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

/** Where somebody goes who was a guest a moment ago. */
export const AccountCreatedFooter = ({
  onContinueShopping,
  onViewMyAccount,
}: Pick<GuestCheckoutSuccessActions, 'onContinueShopping' | 'onViewMyAccount'>) => (
  <>
    <Button title="Continue Shopping" backgroundColor={Colors.Black} onPress={onContinueShopping} />
    <QuietButton title="View My Account" onPress={onViewMyAccount} />
  </>
);
