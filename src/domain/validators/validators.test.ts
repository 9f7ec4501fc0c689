import { positiveNumber } from './positiveNumber';
import { priceNumber } from './priceNumber';
import { textValidator } from './textValidator';
import type { ValidationResult } from './ValidationResult';
import { validateCVV } from './validateCVV';
import { validateDecimal } from './validateDecimal';
import { validateEmail } from './validateEmail';
import { validateExpDate } from './validateExpDate';
import { validateGenericPhone } from './validateGenericPhone';
import { validateHTTPURL } from './validateHTTPURL';
import { validateInteger } from './validateInteger';
import { validateLength } from './validateLength';
import { validateUSPhone } from './validateUSPhone';
import { validateUSState } from './validateUSState';
import { validateUserName } from './validateUserName';
import { validNumber } from './validNumber';

const messageOf = (result: ValidationResult) => (result.type === 'invalid' ? result.msg : undefined);
const inMarch2026 = (value: string) => validateExpDate(value, {}, new Date(2026, 2, 15));

test.each<[string, (value: never) => ValidationResult, unknown[], unknown[]]>([
  ['number', validNumber, [0, -1.5], ['5', Number.NaN, undefined]],
  ['price', priceNumber, [0, 2.5, 12], [1.999, 0.1 + 0.2, 1e21, -1]],
  [
    'URL',
    validateHTTPURL,
    ['shop.example', 'a.bc', 'https://shop.example/a?b=c&d=(e)', 'http://a-b.c_d/'],
    ['shop.e', 'shop', '.com', 'https://shop.example/100%', 'https://shop.example/a b', 'HTTP://'],
  ],
  [
    'email',
    validateEmail,
    ['ann@shop.io', 'a.b+c@a-b.example', '"ann lee"@shop.example', 'ann@[127.0.0.1]'],
    ['ann@shop.i', 'ann.@shop.io', 'ann lee@shop.io', 'ann@shop', '@shop.io', 'ann@[1.2.3]', 'a..b@shop.io'],
  ],
  [
    'US phone',
    validateUSPhone,
    ['5551234567', '555.123.4567', '(555) 123-4567', '+15551234567', '+1-555-123-4567'],
    ['+1 5551234567', '1234567', '15551234567', '5551234567\n'],
  ],
  ['generic phone', validateGenericPhone, ['+44-7911-123456'], ['+44 7911 123456', '', '12#3']],
  ['integer', validateInteger, ['42', '-7', '1.0', '1e3', ' 42 ', 42], ['', ' ', '1.5', '12a', '(12)']],
  ['decimal', validateDecimal(), ['12', '12.5', '12.50', 12.5], ['12.345', '12a', '', 'Infinity']],
  ['card expiry', inMarch2026, ['03/26', '01/27'], ['02/26', '00/27', '13/27', '', '05/']],
  ['card code', validateCVV, ['123', '1234'], ['12345', '12a', '', '12']],
  ['state', validateUSState, ['FL'], ['fl', 'XX', '']],
])('the %s validator accepts only valid values', (_name, validate, good, bad) => {
  const passes = (value: unknown) => validate(value as never).type === 'valid';
  expect(good.filter((value) => !passes(value))).toEqual([]);
  expect(bad.filter(passes)).toEqual([]);
});

test('each validator returns the right error message', () => {
  const longText = textValidator({ required: true, trim: true, maxLength: 5, unicodeBMPOnly: true });
  expect(
    [
      validateUserName('  '),
      validateUserName(' ab '),
      validateUserName('a'.repeat(17)),
      validateUserName('a-b'),
      validateUserName(' Ann_1.b '),
      positiveNumber(-0.01),
      priceNumber(-1),
      priceNumber(1.999),
      validateLength('>', 9)('12345678'),
      validateLength('>', 9)('123456789'),
      validateLength('<', 2)('123'),
      validateLength('=', 2)('1'),
      longText(' \n'),
      longText('too long'),
      longText(' fits  '),
      longText('😀'),
      textValidator({ regex: { pattern: /^\w+$/g, msg: 'Letters only' } })('a b'),
      textValidator({ regex: { pattern: /^\w+$/g, msg: 'Letters only' } })(undefined),
    ].map(messageOf),
  ).toEqual([
    'User name is required',
    'User name must be at least 3 characters',
    'User name must be at most 16 characters',
    'User name can only contain letters (a-z, A-Z), numbers (0-9), underscore (_), and periods (.) ',
    undefined,
    'Positive number only',
    'Positive number only',
    'The price must be a number with a maximum of two decimal places',
    'Should more than 9 characters',
    undefined,
    'Should less than 2 characters',
    'Should input 2 characters',
    'This field is required',
    'Must be at most 5 characters',
    undefined,
    "Emoji can't be used here",
    'Letters only',
    undefined,
  ]);
});

test('the validators check a very long text quickly', () => {
  const pieces = ['a.', '"@a.', '1', '.', 'a-', '"', '+1', ' '];
  const validators = [
    validateHTTPURL,
    validateEmail,
    validateUSPhone,
    validateGenericPhone,
    validateInteger,
    validateDecimal(),
    validateUserName,
    validateCVV,
    validateExpDate,
  ];
  const start = performance.now();
  for (const piece of pieces) for (const validate of validators) validate(`${piece.repeat(10_000)}%`);
  expect(performance.now() - start).toBeLessThan(500);
});
