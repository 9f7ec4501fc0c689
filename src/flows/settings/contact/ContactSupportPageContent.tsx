import { useState } from 'react';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import type { Order } from '@/domain/order/Order';
import type { CustomerIssue } from '@/domain/support/PredefinedGeneralCustomerIssues';
import { validateOrderOfIssue } from '@/domain/support/PredefinedGeneralCustomerIssues';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { IssueSelectorCell } from './IssueSelectorCell';
import { OrderSelectorCell } from './OrderSelectorCell';
import { SupportForm } from './SupportForm';

const BuyerCase = () => {
  const { push } = useSettingsNavigation();
  const { kustomerService } = useServiceFactory();
  const [issue, setIssue] = useState<CustomerIssue>();
  const [order, setOrder] = useState<Order>();
  const [description, setDescription] = useState('');
  const issueId = issue?.id ?? '';
  const orderId = order?.id ?? '';

  const chooseIssue = (chosen: CustomerIssue) => {
    setIssue(chosen);
    if (!chosen.requireOrderId) setOrder(undefined);
  };
  return (
    <SupportForm
      type="customer"
      isValid={description !== '' && validateOrderOfIssue(orderId, issueId).type === 'valid'}
      description={{
        value: description,
        onChangeText: setDescription,
        placeholder: 'Tell us about your issue',
      }}
      onSend={(screenshots) =>
        kustomerService.kustomerApiControllerReportCase({
          body: { issue: issueId, issueDetails: description, orderId, screenshots },
        })
      }
    >
      {() => (
        <>
          <IssueSelectorCell
            value={issue}
            onPress={(selected) => push('_selectIssue', { selected, onSelect: chooseIssue })}
          />
          {issue?.requireOrderId && (
            <OrderSelectorCell
              type="customer"
              value={order}
              onPress={() => push('_selectOrder', { type: 'buyer', onSelect: setOrder })}
            />
          )}
        </>
      )}
    </SupportForm>
  );
};

const ContactSupportPageContent = () => {
  usePageViewTracking((events) => events.contactSupportPageViewed());
  return <SignedInOnly>{() => <BuyerCase />}</SignedInOnly>;
};
export default ContactSupportPageContent;
