import { mayReadDocument } from '@backend/accessRules';
import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { TicketIssueOption } from '@/api/models/support';
import { validateOrderOfIssue } from '@/domain/support/PredefinedGeneralCustomerIssues';
import { Timestamp } from '@/wire/values';

const ticketIssueOptions: TicketIssueOption[] = [
  { id: '1', value: 'orders_and_shipping', name: 'Orders and shipping' },
  { id: '2', value: 'payouts', name: 'Payouts' },
  { id: '3', value: 'live_shows', name: 'Going live' },
  { id: '4', value: 'listings', name: 'Listings and inventory' },
  { id: '5', value: 'other', name: 'Something else' },
];

/** Refuses an order that the sender may not see. Support requests without an order are fine. */
const requireOwnOrder = (documents: Documents, me: Account, orderId: string | undefined) => {
  if (!orderId) return;
  const path = `orders/${orderId}`;
  const order = documents.get(path);
  if (!order || !mayReadDocument(me, path, order, documents))
    refuse('PERMISSION_DENIED', 'This order is not yours.');
};

/** Stores requests to the staff. No access rule lets an app read them. */
export const supportHandlers: Handlers = {
  kustomerApiControllerReportCase: ({ params, me, market: { documents } }) => {
    const sender = requireUser(me);
    const { issue, issueDetails, orderId, screenshots } = params.body;
    const verdict = validateOrderOfIssue(orderId, issue);
    if (verdict.type === 'invalid') refuse('INVALID_ARGUMENT', verdict.msg);
    requireOwnOrder(documents, sender, orderId);
    documents.add('supportCases', {
      userId: sender.uid,
      issue,
      issueDetails,
      orderId,
      screenshots,
      createdAt: Timestamp.now(),
    });
  },

  zendeskApiControllerGetUserInfo: ({ me }) => {
    requireUser(me);
    return { ticketIssueOptions };
  },

  zendeskApiControllerCreateTicket: ({ params, me, market: { documents } }) => {
    const sender = requireUser(me);
    const { issue, issueOption, detail, images, orderId } = params.createTicketRequest;
    if (!ticketIssueOptions.some(({ value }) => value === issueOption))
      refuse('INVALID_ARGUMENT', 'Unknown issue type');
    requireOwnOrder(documents, sender, orderId);
    const ticket = { issue, issueOption, detail, images, ...(orderId && { orderId }) };
    return {
      id: documents.add('supportTickets', { ...ticket, userId: sender.uid, createdAt: Timestamp.now() }),
    };
  },

  /** The account stays until the staff has approved the application. */
  deleteAccountApplicationApiControllerCreateDeleteApplication: ({ me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const path = `deleteAccountApplications/${uid}`;
    if (documents.has(path)) refuse('ALREADY_EXISTS', 'You have asked for this already.');
    documents.set(path, { userId: uid, createdAt: Timestamp.now() });
  },
};
