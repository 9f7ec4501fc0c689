import type { TicketIssueOption } from '@/api/models/support';
import type { Order } from '@/domain/order/Order';
import type { CustomerIssue } from '@/domain/support/PredefinedGeneralCustomerIssues';

export type ContactSupportParamList = {
  _contactSupport: undefined;
  _selectIssue: { selected?: CustomerIssue; onSelect: (issue: CustomerIssue) => void };
  _selectIssueOption: {
    issueOptions?: TicketIssueOption[];
    selected?: TicketIssueOption;
    onSelect: (option: TicketIssueOption) => void;
  };
  _selectOrder: { type: 'buyer' | 'seller'; onSelect: (order: Order) => void };
  _contactSupportSuccess: { type: 'customer' | 'seller' };
  _sellerContactSupport: undefined;
};
