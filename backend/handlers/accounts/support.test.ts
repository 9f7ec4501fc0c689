import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';

const openDesk = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('orders/mug', { buyerId: 'ada', sellerId: 'ines' });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const post = async (uid: string | null, path: string, body?: object) => {
    if (uid) accounts.put({ uid });
    const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
    const headers = token ? { authorization: `Bearer ${token}` } : undefined;
    const request = { method: 'POST', headers, body: JSON.stringify(body) };
    return (await answer(new Request(`http://localhost/v1/${path}`, request))).status;
  };
  return { documents, post };
};

const aCase = (issue: string, orderId: string) =>
  ['kustomer/report-cases', { issue, orderId, issueDetails: ' Where? ', screenshots: [] }] as const;
const aTicket = (issueOption: string, orderId?: string) =>
  ['zendesk/tickets', { issueOption, orderId, issue: 'Late', detail: 'Why?', images: [] }] as const;

test.each([
  ['a buyer, about her order', 'ada', aCase('TrackingUpdate', 'mug'), 204],
  ['a buyer, about no order', 'bo', aCase('FindASeller', ''), 204],
  ['a buyer, without the order that the issue needs', 'ada', aCase('TrackingUpdate', ''), 400],
  ['a buyer, about another’s order', 'bo', aCase('TrackingUpdate', 'mug'), 403],
  ['a buyer, about an order that never was', 'ada', aCase('TrackingUpdate', 'vase'), 403],
  ['a visitor', null, aCase('FindASeller', ''), 401],
  ['a seller, about her sale', 'ines', aTicket('payouts', 'mug'), 200],
  ['a seller, about no order', 'bo', aTicket('payouts'), 200],
  ['a seller, about another’s sale', 'bo', aTicket('payouts', 'mug'), 403],
  ['a seller, with an option of her own', 'ines', aTicket('cake'), 400],
  ['a visitor, as a seller', null, aTicket('payouts'), 401],
])('%s writes to the support', async (_who, uid, [path, body], status) => {
  const { documents, post } = openDesk();
  expect(await post(uid, path, body)).toBe(status);
  const kept = [...documents.list('supportCases'), ...documents.list('supportTickets')];
  expect(kept).toMatchObject(status < 300 ? [{ data: { userId: uid, issue: body.issue } }] : []);
});

test('each user can apply for the deletion of their account, once', async () => {
  const { post } = openDesk();
  const answers = [];
  for (const uid of [null, 'ada', 'ada', 'bo']) answers.push(await post(uid, 'delete-account-applications'));
  expect(answers).toEqual([401, 204, 409, 204]);
});
