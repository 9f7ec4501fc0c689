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
  ['a buyer can report a problem with her order', 'ada', aCase('TrackingUpdate', 'mug'), 204],
  ['a buyer can report a problem without an order', 'bo', aCase('FindASeller', ''), 204],
  ['a buyer cannot leave out the order if the issue needs one', 'ada', aCase('TrackingUpdate', ''), 400],
  ['a buyer cannot report a problem with another buyer’s order', 'bo', aCase('TrackingUpdate', 'mug'), 403],
  [
    'a buyer cannot report a problem with an order that does not exist',
    'ada',
    aCase('TrackingUpdate', 'vase'),
    403,
  ],
  ['a signed-out visitor cannot report a problem', null, aCase('FindASeller', ''), 401],
  ['a seller can open a ticket about her sale', 'ines', aTicket('payouts', 'mug'), 200],
  ['a seller can open a ticket without an order', 'bo', aTicket('payouts'), 200],
  ['a seller cannot open a ticket about another seller’s sale', 'bo', aTicket('payouts', 'mug'), 403],
  ['a seller cannot open a ticket with an unknown issue option', 'ines', aTicket('cake'), 400],
  ['a signed-out visitor cannot open a seller ticket', null, aTicket('payouts'), 401],
])('support: %s', async (_who, uid, [path, body], status) => {
  const { documents, post } = openDesk();
  expect(await post(uid, path, body)).toBe(status);
  const kept = [...documents.list('supportCases'), ...documents.list('supportTickets')];
  expect(kept).toMatchObject(status < 300 ? [{ data: { userId: uid, issue: body.issue } }] : []);
});

test('each user can request the deletion of their account only once', async () => {
  const { post } = openDesk();
  const answers = [];
  for (const uid of [null, 'ada', 'ada', 'bo']) answers.push(await post(uid, 'delete-account-applications'));
  expect(answers).toEqual([401, 204, 409, 204]);
});
