import { normalizedPriceStringRepresentation, priceValueFromStringRepresentation } from './numberTexts';

test.each([
  ['12.345', '$12.34', 12.34],
  ['1.2.3', '$1.2', 1.2],
  ['1..2', '$1.', 1],
  ['1...', '$1.', 1],
  ['$ 1,234.5', '$1234.5', 1234.5],
  ['$12,', '$12,', 12],
  ['$12,50', '$12,50', 12.5],
  ['$1,250', '$1250', 1250],
  ['1.250,00', '$1250,00', 1250],
  ['.5', '$.5', 0.5],
  ['007', '$007', 7],
  ['-3', '$3', 3],
  ['$', '', undefined],
  ['.', '$.', undefined],
  ['abc', '', undefined],
])('"%s" reads as "%s"', (typed, text, value) => {
  expect(normalizedPriceStringRepresentation(typed)).toBe(text);
  expect(priceValueFromStringRepresentation(text)).toBe(value);
});
