import { invalid, validIf } from '@/domain/validators/ValidationResult';

export interface CustomerIssue {
  /** The support desk's id for the issue. */
  id: string;
  title: string;
  requireOrderId?: true;
}

/** What a buyer can ask the support about. */
export const PredefinedGeneralCustomerIssues: CustomerIssue[] = [
  { id: 'GeneralInformation', title: 'General Information' },
  { id: 'EditMergeDeleteAccounts', title: 'Edit, Merge, Delete Accounts' },
  { id: 'ShippingIssuesandCosts', title: 'Shopping Issues and Costs', requireOrderId: true },
  { id: 'TrackingUpdate', title: 'Tracking Update', requireOrderId: true },
  { id: 'IssuesWithAnOrder', title: 'Issues with an Order', requireOrderId: true },
  { id: 'FindASeller', title: 'Find a Seller' },
  { id: 'Other', title: 'Other (add more info)' },
];

/** Checks that an order is given if the issue requires one. */
export const validateOrderOfIssue = (orderId: string, issueId: string) => {
  const issue = PredefinedGeneralCustomerIssues.find(({ id }) => id === issueId);
  if (!issue) return invalid('Unknown issue type');
  return validIf(!issue.requireOrderId || orderId !== '', 'An order is required for this field');
};
