import { config } from '@/services/environment';
import { obeySellerDashboard } from './useConnectWithSellerDashboard.web';

test('the host’s random picker accepts messages only from its own page and the seller dashboard', () => {
  config.sellerDashboardUrl = 'https://sell.test/dashboard';
  const started: unknown[] = [];
  const picker = {
    randomSelectUsers: async (users: { id: string }[]) => {
      started.push(users);
      return { id: '' };
    },
    showRandomSelectingUsers: () => {},
    showRandomSelectedUser: async () => {},
    dismiss: () => {},
  };
  const posted: unknown[] = [];
  const stop = obeySellerDashboard(picker, (state) => posted.push(state));
  const say = (origin: string, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', { origin, data }));
  const start = (userId: string) => ({ type: 'randomPicker:start', users: [{ userId, firstName: 'Ann' }] });
  say('https://elsewhere.test', start('0'));
  say('https://sell.test', start('1'));
  say(location.origin, start('2'));
  say('', start('3'));
  say('', { type: 'randomPicker:start', users: [] });
  say('', 'a word of some browser extension');
  expect(started).toEqual(['1', '2', '3'].map((id) => [{ id, firstName: 'Ann' }]));
  expect(posted).toHaveLength(3);
  stop();
  say('', start('4'));
  expect(started).toHaveLength(3);
});
