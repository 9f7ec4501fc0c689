import { useCallback, useState } from 'react';
import type { TicketIssueOption } from '@/api/models/support';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import type { Order } from '@/domain/order/Order';
import { validIf } from '@/domain/validators/ValidationResult';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { useFetch } from '@/services/async/useFetch';
import { makeDebug } from '@/services/debug';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { IssueOptionSelectorCell } from './IssueOptionSelectorCell';
import { OrderSelectorCell } from './OrderSelectorCell';
import { SupportForm } from './SupportForm';

const debug = makeDebug('support');
const notBlank = (message: string) => (text: string) => validIf(text.trim() !== '', message);

/**
 * Loads the issue types that support offers this seller. `onPress` passes them to `choose`; if they failed to load, it
 * loads them again first.
 */
const useIssueOptions = (choose: (options: TicketIssueOption[], selected?: TicketIssueOption) => void) => {
  const { zendeskService } = useServiceFactory();
  const fetchOptions = useCallback(async () => {
    try {
      return (await zendeskService.zendeskApiControllerGetUserInfo()).ticketIssueOptions;
    } catch (failure) {
      debug.error('%s', failure);
      throw failure;
    }
  }, [zendeskService]);
  const [{ status, result }, , setResult] = useFetch(fetchOptions);
  const { loading, onPromise: onPress } = useOnPromise(async (selected?: TicketIssueOption) => {
    const options = result ?? (await fetchOptions());
    setResult({ status: 'success', result: options });
    choose(options, selected);
  });
  return { loading: loading || status === 'loading', onPress };
};

const SellerContactSupportPageContent = () => {
  const { push, isFocused } = useSettingsNavigation();
  const { zendeskService } = useServiceFactory();
  const [option, setOption] = useState<TicketIssueOption>();
  const issueOptions = useIssueOptions((options, selected) => {
    if (isFocused()) push('_selectIssueOption', { issueOptions: options, selected, onSelect: setOption });
  });
  const [order, setOrder] = useState<Order>();
  const form = useForm({
    subject: { defaultValue: '', valid: notBlank('Subject is required') },
    description: {
      defaultValue: '',
      valid: notBlank('For us to better understand your issue, please tell us more detail about it'),
    },
  });
  const field = renderControlFormField(form);

  const createTicket = (images: string[]) =>
    zendeskService.zendeskApiControllerCreateTicket({
      createTicketRequest: {
        issue: form.value.subject.trim(),
        orderId: order?.id,
        issueOption: option?.value ?? '',
        images,
        detail: form.value.description.trim(),
      },
    });
  return (
    <SupportForm
      type="seller"
      isValid={form.allValid && !!option}
      description={{ ...field('description'), placeholder: 'Tell us about your issue (*)' }}
      onSend={createTicket}
    >
      {(isSending) => (
        <>
          <IssueOptionSelectorCell value={option} {...issueOptions} />
          <Input {...field('subject')} placeholder="Subject (*)" editable={!isSending} />
          <OrderSelectorCell
            type="seller"
            value={order}
            placeholder="Select your order (Optional)"
            onPress={() => push('_selectOrder', { type: 'seller', onSelect: setOrder })}
          />
        </>
      )}
    </SupportForm>
  );
};
export default SellerContactSupportPageContent;
