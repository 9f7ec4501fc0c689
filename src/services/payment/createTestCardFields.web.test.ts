import type { CardState } from './CardFields';
import { createTestCardFields } from './createTestCardFields';

test('the test card fields accept only a test card, and format and check what is typed', async () => {
  const fields = createTestCardFields();
  const place = document.body.appendChild(document.createElement('div'));
  const states: CardState[] = [];
  const close = fields.element(place, (state) => states.push(state));
  const type = (hint: string, text: string) => {
    const input = place.querySelector<HTMLInputElement>(`[aria-label="${hint}"]`);
    if (!input) throw new Error(`There is no field ${hint}`);
    input.value = text;
    input.dispatchEvent(new Event('input'));
    return input.value;
  };
  const year = String(new Date().getFullYear() + 1).slice(2);

  expect(type('Card number', '4111111111111112')).toBe('4111 1111 1111 1112');
  expect(states.at(-1)).toMatchObject({ complete: false, error: expect.stringContaining('4242') });
  await expect(fields.tokenize({ name: '', billingAddress: {} as never })).rejects.toThrow('test cards');

  type('Card number', '4242 4242 4242 42429');
  expect(document.activeElement).toBe(place.querySelector('[aria-label="MM/YY"]'));
  expect(type('MM/YY', `13${year}`)).toBe(`13/${year}`);
  expect(states.at(-1)).toEqual({ complete: false, error: 'Invalid Date format' });
  type('MM/YY', `12${year}`);
  expect(states.at(-1)).toEqual({ complete: false });
  type('CVC', '123');
  expect(states.at(-1)).toEqual({ complete: true });
  expect(await fields.tokenize({ name: '', billingAddress: {} as never })).toEqual({
    id: 'tok_test_4242',
    last4: '4242',
  });

  close();
  expect(place.childElementCount).toBe(0);
});
