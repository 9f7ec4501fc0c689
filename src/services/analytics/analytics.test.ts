import { DefaultAnalyticEventsImpl } from './AnalyticEvents';
import { eventPropsConverted } from './eventPropsConverted';
import { sensitizeParams } from './sensitizeParams';

it.each([
  ['showId', 'show_id'],
  ['showUserName', 'show_user_name'],
  ['utm_source', 'utm_source'],
  ['userID', 'user_i_d'],
  ['URL', 'u_r_l'],
  ['step2Done', 'step_2_done'],
  ['_private', 'private'],
  ['a__b_', 'a_b'],
])('sends %s as %s', (key, sent) => {
  const inner = { keepsItsName: 1 };
  expect(eventPropsConverted({ [key]: inner })).toEqual({ [sent]: inner });
});

it('notifies all listeners in order, even if one of them throws', () => {
  const bus = new DefaultAnalyticEventsImpl();
  const heard: unknown[] = [];
  const leave = bus.addEventListener((...event) => heard.push(['first', ...event]));
  bus.addEventListener(() => {
    throw new Error('The sink is down');
  });
  bus.addEventListener((...event) => heard.push(['last', ...event]));

  bus.homePageViewed();
  leave();
  bus.removeEventListener(() => {});
  const { sellerApplicationOpen } = bus;
  sellerApplicationOpen({ platform: 'web' }, { utm_source: 'letter' });
  bus.guestCheckoutFailed();

  expect(heard).toEqual([
    ['first', 'homePageViewed', undefined],
    ['last', 'homePageViewed', undefined],
    ['last', 'sellerApplicationOpen', { platform: 'web', utm_source: 'letter' }],
    ['last', 'guestCheckoutFailed', undefined],
  ]);
});

it("keeps a page's plain parameters, but no password, signature or contact details of a guest", () => {
  const guest = { phoneNumber: '+12025550101', email: 'ann@example.test' };
  const wallet = { signature: '0x5167', address: '0xa11' };
  const params = { orderId: 'o1', gatedShowPassword: 'clay', filter: { by: 'me' }, onDone: () => {} };
  expect(sensitizeParams({ ...params, ...guest, ...wallet })).toEqual({ orderId: 'o1', address: '0xa11' });
});
