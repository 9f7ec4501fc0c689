import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PriceInput } from './PriceInput';

const Price = () => {
  const [price, setPrice] = useState<number | undefined>(5.99);
  return <PriceInput aria-label="Price" value={price} onChangeText={setPrice} />;
};

test.each([
  ['the first digit replaced', ['$.99', '$6.99'], '$6.99'],
  ['cents typed over it', ['$.', '$.5', '$.50'], '$0.5'],
  ['a lone dot', ['$.'], ''],
  ['cents after a comma', ['$12,', '$12,5', '$12,50'], '$12.5'],
])('the price field does not change typed text before it loses focus: %s', (_case, texts, left) => {
  render(<Price />);
  const field = () => screen.getByLabelText('Price');
  for (const text of texts) {
    fireEvent.changeText(field(), text);
    // If the field changed the typed text, the caret would move and the next digit would land elsewhere.
    expect(field().props.value).toBe(text);
  }
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(left);
});
