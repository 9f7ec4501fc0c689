import { type FormRules, validateField } from '@/domain/validators/validateForm';
import {
  kProductSourceBoth,
  type SellerApplicationValues,
  sellerApplicationFields,
} from './form/sellerApplicationFields';
import { sellerApplicationRequest } from './sellerApplicationRequest';

const application: SellerApplicationValues = {
  step: 'storeInfo',
  firstName: ' Nora ',
  lastName: 'Quill',
  email: 'Nora@example.com ',
  countryCode: '+1',
  mobile: '202-555-0177',
  receiveUpdatesViaSMS: false,
  addressLine1: '1 Main St ',
  addressLine2: '',
  city: 'Chicago',
  state: 'IL',
  zipCode: '60606',
  socials: [{ id: 'a', type: 'instagramUrl', url: 'nora' }],
  sellerCode: ' Nora.Quill ',
  productSource: kProductSourceBoth,
  serviceAgreementAccepted: true,
};
const invalidNames = <Values extends object>(fields: FormRules<Values>, values: Values) =>
  (Object.keys(fields) as (keyof Values)[]).filter(
    (name) => validateField(fields[name].valid, values[name], values).type === 'invalid',
  );
const invalidFields = (changes: Partial<SellerApplicationValues>) =>
  invalidNames<SellerApplicationValues>(sellerApplicationFields, { ...application, ...changes });

test('each step validates only its own fields and those of the earlier steps', () => {
  const rest = { addressLine1: '', city: '', state: '', zipCode: '', socials: [], sellerCode: '' };
  const address = ['addressLine1', 'city', 'state', 'zipCode', 'socials'];
  expect(invalidFields({})).toEqual([]);
  expect(invalidFields({ ...rest, step: 'accountInfo' })).toEqual([]);
  expect(invalidFields({ ...rest, step: 'accountInfo', mobile: '202-555' })).toEqual(['mobile']);
  expect(invalidFields({ ...rest, step: 'personalInfo' })).toEqual(address);
  expect(invalidFields({ ...rest, step: 'storeInfo' })).toEqual([...address, 'sellerCode']);
});

test.each<[string, SellerApplicationValues['socials'], string | undefined]>([
  [
    'another network is not enough',
    [{ id: 'a', type: 'tiktokUrl', url: 'nora' }],
    'Instagram social url is required',
  ],
  [
    'a blank handle is not enough',
    [{ id: 'a', type: 'instagramUrl', url: ' ' }],
    'Instagram social url is required',
  ],
  [
    'a short handle is invalid',
    [{ id: 'a', type: 'instagramUrl', url: 'no' }],
    'Invalid social profile id/handle',
  ],
  ['another row without a network is ignored', [...application.socials, { id: 'b', url: '?' }], undefined],
])('a valid Instagram account is required: %s', (_name, socials, msg) => {
  const result = validateField(sellerApplicationFields.socials.valid, socials, application);
  expect(result).toEqual(msg ? { type: 'invalid', msg } : { type: 'valid' });
});

test('the request contains trimmed texts, and one URL per social network', () => {
  const socials: SellerApplicationValues['socials'] = [
    ...application.socials,
    { id: 'b', type: 'tiktokUrl', url: ' nora.q ' },
    { id: 'c', type: 'instagramUrl', url: 'norasells' },
    { id: 'd', type: 'youtubeUrl', url: ' ' },
    { id: 'e', url: 'nowhere' },
  ];
  expect(sellerApplicationRequest({ ...application, socials })).toMatchObject({
    storeType: 'Business',
    sellerCode: 'nora.quill',
    storeName: 'nora.quill',
    firstName: 'Nora',
    email: 'nora@example.com',
    phone: '+12025550177',
    socialAccounts: {
      instagramUrl: 'https://www.instagram.com/norasells',
      tiktokUrl: 'https://www.tiktok.com/@nora.q',
    },
    sellerAddress: { email: 'Nora@example.com', line1: '1 Main St', line2: '', country: 'US' },
  });
});
