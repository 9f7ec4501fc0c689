import { US_STATES } from '@/domain/enums/addresses';
import { validateField } from '@/domain/validators/validateForm';
import { type AddressValues, addressFormOptions } from './addressFormOptions';
import { emailValidator } from './addressValidators';
import { keepPlaces } from './keepPlaces';
import { sampleAddress } from './sampleAddress';
import { linesOfAddress } from './textsOfAddress';
import { formatUSState, getUSStateDesc } from './usStates';

const rules = addressFormOptions();
const messageOf = (field: keyof typeof rules, value: string, country = 'US') => {
  const rule = rules[field];
  const values = { ...sampleAddress, country };
  const result = validateField('valid' in rule ? rule.valid : undefined, value, values);
  return result.type === 'invalid' ? result.msg : '';
};
const required = 'This field is required';

test('the sample address is valid, and in an empty address only the second line is optional', () => {
  const fields = Object.keys(rules) as (keyof AddressValues)[];
  expect(fields.filter((field) => messageOf(field, sampleAddress[field]))).toEqual([]);
  expect(fields.filter((field) => !messageOf(field, ''))).toEqual(['line2']);
});

test.each<[field: keyof AddressValues, value: string, country: string, message: string]>([
  ['firstName', '  Ann ', 'US', ''],
  ['firstName', '   ', 'US', required],
  ['line1', '1 Main St 🏠', 'US', "Emoji can't be used here"],
  ['primaryPhone', '2025550101', 'US', ''],
  ['primaryPhone', '+12025550101', 'US', ''],
  ['primaryPhone', '12025550101', 'US', 'Invalid phone format'],
  ['primaryPhone', '+4930901820', 'DE', ''],
  ['primaryPhone', '4930901820#1', 'DE', 'Invalid phone format'],
  ['email', ' ann@example.com ', 'US', ''],
  ['email', 'ann@', 'US', 'Invalid email format'],
  ['state', 'CA', 'US', ''],
  ['state', 'Ontario', 'US', 'Invalid State'],
  ['state', 'Ontario', 'CA', ''],
  ['state', '', 'CA', required],
  ['postalCode', '97205-1234', 'US', ''],
  ['postalCode', 'SW1A 1AA', 'GB', ''],
  ['postalCode', '?', 'US', 'Invalid postal code'],
])('the error for %s "%s" in %s is "%s"', (field, value, country, message) => {
  expect(messageOf(field, value, country)).toBe(message);
});

test('a form can set its own error messages for an email field', () => {
  const validate = emailValidator({ required: 'Please enter an email address.', msg: 'Not one.' });
  expect([validate(''), validate('x')]).toMatchObject([
    { msg: 'Please enter an email address.' },
    { msg: 'Not one.' },
  ]);
});

test('every US state code has a name, and an unknown code is shown unchanged', () => {
  expect(US_STATES.filter((code) => !getUSStateDesc(code))).toEqual([]);
  expect([formatUSState('CA'), formatUSState('CA', false), formatUSState('ZZ')]).toEqual([
    'CA - California',
    'California',
    'ZZ',
  ]);
});

test('an empty second address line leaves no gap', () => {
  const home = { line1: '1 Elm St', city: 'Austin', state: 'TX', postalCode: '78701' };
  expect(linesOfAddress({ ...home, line2: '' })).toEqual(['1 Elm St', 'Austin, TX 78701']);
  expect(linesOfAddress({ ...home, line2: 'Apt 2' })[0]).toBe('1 Elm St, Apt 2');
});

test('addresses keep their order in the list, and new ones come first', () => {
  const at = (compareHash: string) => ({ ...sampleAddress, compareHash });
  const after = (shown: string, book: string) =>
    keepPlaces([...shown].map(at), [...book].map(at))
      .map(({ compareHash }) => compareHash)
      .join('');
  expect(after('', 'abc')).toBe('abc');
  expect(after('abc', 'cab')).toBe('abc');
  expect(after('abc', 'ndbca')).toBe('ndabc');
});
