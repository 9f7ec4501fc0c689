import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { CardEntryBody } from './CardEntryBody';
import type { NewCardOptions } from './NewCardPanel';
import type { NewPaymentParams } from './PaymentParamList';
import { SelectFromExistingCardsButton } from './SelectFromExistingCardsButton';

export interface NewPaymentMethodPageContentProps
  extends NewPaymentParams,
    Omit<NewCardOptions, 'tip' | 'supportedCountries' | 'children'> {
  shouldShowSelectFromExistingCardsButton?: boolean;
  /** Called by the button that leads back to the list of saved cards. */
  onNewPayment?: () => void;
}

const NewPaymentMethodPageContent = ({
  shouldShowSelectFromExistingCardsButton,
  onNewPayment,
  ...entry
}: NewPaymentMethodPageContentProps) => {
  useSetIQKeyboardManager(true);
  useRoomInSheet();
  usePageViewTracking((events) => events.purchaseAddNewPaymentPageViewed());
  return (
    <CardEntryBody {...entry}>
      {entry.showBillingAddressToggle && shouldShowSelectFromExistingCardsButton && (
        <SelectFromExistingCardsButton onPress={onNewPayment} />
      )}
    </CardEntryBody>
  );
};
export default NewPaymentMethodPageContent;
