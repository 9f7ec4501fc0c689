import { validateSellerCode } from './validateSellerCode';

test.each([
  [' ', 'This is required'],
  ['-nora store', 'Only letters, numbers, "." and "_" are allowed'],
  ['_nora', 'Cannot start or end with "." or "_"'],
  ['nora.', 'Cannot start or end with "." or "_"'],
  ['nora._quill', 'Consecutive "." or "_" are disallowed'],
  ['live_show', 'Reserved url code is disallowed'],
  ['Show_Event_4', 'Reserved url code is disallowed'],
  ['u', 'Reserved url code is disallowed'],
  ['no', 'Must be at least 5 characters'],
  ['n'.repeat(51), 'Must be at most 50 characters'],
])('%j is refused as a store URL: %s', (code, msg) => {
  expect(validateSellerCode(code)).toEqual({ type: 'invalid', msg });
});

test('a store URL may contain capitals, and spaces around it are ignored', () => {
  expect(validateSellerCode(' Nora.Quill_7 ')).toEqual({ type: 'valid' });
});
