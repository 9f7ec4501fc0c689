import { correctEmailAddress } from './correctEmailAddress';

test.each([
  ['ada@gmial.com', 'ada@gmail.com'],
  ['ada@Gmail.con ', 'ada@gmail.com'],
  ['ada.l+shop@gmal.com', 'ada.l+shop@gmail.com'],
  ['ada@yaho.com', 'ada@yahoo.com'],
  ['ada@hotmial.co', 'ada@hotmail.com'],
  ['ada@icloud', undefined],
  ['ada@lovelace.con', 'ada@lovelace.com'],
])('the suggested correction of %s is %s', (typed, meant) => expect(correctEmailAddress(typed)).toBe(meant));

test.each([
  'ada@gmail.com',
  'ada@live.com',
  'ada@lovelace.co.uk',
  'ada@ibm.com',
  'ada@five.com',
  'ada@',
  'ada',
  '',
])('no correction is suggested for "%s"', (typed) => expect(correctEmailAddress(typed)).toBeUndefined());
