import { withDollarSign, withdrawalOf } from './withdrawal';

test.each([
  ['', 'Withdraw', false],
  ['$', 'Withdraw', false],
  ['50', 'Withdraw $50.00', true],
  ['$50.01', 'Withdraw $50.01', false],
  ['$1,000', 'Withdraw $1,000.00', false],
  ['0', 'Withdraw $0.00', false],
  ['-5', 'Withdraw -$5.00', false],
  ['all', 'Withdraw --', false],
])(
  'with a balance of 50 dollars, the input "%s" changes the button to "%s", allowed: %s',
  (typed, title, isAllowed) => {
    const text = withDollarSign(typed);
    expect(withdrawalOf(text, { withdrawableBalance: 50, taxIDConfirmed: true })).toMatchObject({
      title,
      isAllowed,
    });
    expect(withdrawalOf(text, { withdrawableBalance: 50 }).isAllowed).toBe(false);
  },
);
