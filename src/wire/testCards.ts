/** The payment provider's public test cards, some with the error that is returned when they are charged or saved. */
const table = `
4242424242424242 Visa
4000056655665556 Visa
5555555555554444 MasterCard
2223003122003222 MasterCard
5200828282828210 MasterCard
378282246310005 American Express
371449635398431 American Express
6011111111111117 Discover
6011000990139424 Discover
36227206271667 Diners Club
3566002020360505 JCB
6200000000000047 UnionPay
4000000000000002 Visa: Your card was declined.
4000000000009995 Visa: Your card has insufficient funds.
4000000000000069 Visa: Your card has expired.
4000000000000127 Visa: Your card's security code is incorrect.
`;

interface TestCard {
  number: string;
  brand: string;
  last4: string;
  refusal?: string;
}

export const testCards = table
  .trim()
  .split('\n')
  .map((line): TestCard => {
    const [card = '', refusal] = line.split(': ');
    const [number = '', ...brand] = card.split(' ');
    return { number, brand: brand.join(' '), last4: number.slice(-4), refusal };
  });

const prefix = 'tok_test_';

/** Returns a token for a test card. Like the provider's tokens, it reveals only the last digits. */
export const tokenOfTestCard = (typed: string) => {
  const number = typed.replace(/\D/g, '');
  const card = testCards.find((known) => known.number === number);
  if (!card) throw new Error('Only test cards work here, such as 4242 4242 4242 4242.');
  return { id: prefix + card.last4, last4: card.last4 };
};

export const testCardOfToken = (token: string) => testCards.find(({ last4 }) => token === prefix + last4);
