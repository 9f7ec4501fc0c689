/*
 * Tests the address form, the billing address and the checkout's list against a backend hub that
 * runs inside the test. A test puts documents into the hub, renders a component with `show`, acts
 * through `press` and `type`, and then checks the callbacks, the screen or the stored documents.
 * The hub, the sign-in and the mocks are shared, so the order of the tests matters: the last one
 * leaves another user signed in.
 */
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Alert } from 'react-native';
import { forOneUser } from '@/appComponents/login/SignedInOnly';
import type { Address } from '@/domain/address/Address';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { kGuestEmailDomain } from '@/domain/profile/kGuestEmailDomain';
import { sleep } from '@/services/async/sleep';
import { cloud, provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import type { Fields } from '@/wire/values';
import AddressDetailPageContent from './AddressDetailPageContent';
import { BillingAddress } from './BillingAddress';
import { SelectAddressContent } from './SelectAddressContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
/**
 * The `mock` prefix is needed: Jest moves `jest.mock` calls to the top of the file and lets their
 * factories use only outer variables with such names.
 */
const mockClose = jest.fn();
jest.mock('@/components/navigation/useNavBack', () => ({ useNavBack: () => mockClose }));
// Without a factory, Jest uses the mock in a neighbouring `__mocks__` folder, or else generates
// one.
jest.mock('@/components/modals/useDraft');
const mockNavigation = { push: jest.fn(), navigate: jest.fn() };
jest.mock('./useAddressNavigation', () => ({ useAddressNavigation: () => mockNavigation }));

const hub = createHub();
const { documents } = hub;
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
/**
 * Runs the work inside `act` and then waits 40 ms, so that the hub's answers and the renders they
 * cause are in place before the next check.
 */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(40);
  });
beforeAll(async () => {
  hub.accounts.put({ uid: 'ann' });
  provideCloud(await openSignedIn(hub, 'ann'));
  routeFetchToHub(hub);
});
// Clears the recorded calls only; the empty implementation stays in force.
beforeEach(() => alert.mockClear());

const Around = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <Suspense>{children}</Suspense>
  </ServiceFactoryProvider>
);
/**
 * The empty `after` gives the first loads time to arrive.
 */
const show = async (page: React.ReactElement) => {
  render(page, { wrapper: Around });
  await after(() => {});
};
const press = (text: string) => after(() => fireEvent.press(screen.getByText(text)));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

test('only a complete address is submitted, with spaces trimmed, and the form keeps its text if it is refused', async () => {
  // Only the first call is refused. Later ones return undefined, so the second save goes through.
  const onComplete = jest.fn().mockRejectedValueOnce(new Error('We do not ship there.'));
  await show(<AddressDetailPageContent onComplete={onComplete} existing={async () => sampleAddress} />);
  expect(screen.getByLabelText('City').props.value).toBe('Orlando');
  // Two spaces count as empty, so the save stops at the required field.
  type('City', '  ');
  await press('Save');
  expect(screen.getByText('This field is required')).toBeTruthy();
  expect(onComplete).not.toHaveBeenCalled();

  type('City', ' Tampa ');
  await press('Save');
  expect(alert.mock.calls[0]?.[0]).toBe('We do not ship there.');
  // The field keeps its spaces after the refusal; trimming shows only in the values given to
  // `onComplete`.
  expect(screen.getByLabelText('City').props.value).toBe(' Tampa ');
  await press('Save');
  expect(onComplete).toHaveBeenLastCalledWith({ ...sampleAddress, city: 'Tampa' }, mockClose);
});

test('a stored address that loads late does not replace what the user has typed', async () => {
  // Replaced by the promise's `resolve` once the form calls `existing`, so the test decides when
  // the address arrives.
  let answer = (_address: Address) => {};
  const existing = () => new Promise<Address>((resolve) => (answer = resolve));
  await show(<AddressDetailPageContent onComplete={async () => {}} existing={existing} />);
  type('City', 'Tampa');
  await after(() => answer(sampleAddress));
  expect(screen.getByLabelText('City').props.value).toBe('Tampa');
});

describe('the form for a new address', () => {
  // Phone and e-mail are split off, so they can come only from the profile. A result equal to the
  // whole sample then proves that both sources were merged.
  const { primaryPhone, email, ...billing } = sampleAddress;
  const account = { phoneNumber: primaryPhone, email };
  const open = async (
    privateProfile: Fields,
    bills: Fields = billing,
    readStored?: () => Promise<undefined>,
  ) => {
    // This name differs from the sample's, so the results tell where a name came from: the billing
    // address wins if it is used.
    documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
    documents.set('privateProfiles/ann', privateProfile);
    documents.set('payments/ann/billingAddresses/last', { ...bills, usedAt: 1 });
    const onComplete = jest.fn();
    const isServed = ({ code }: { code: string }) => code === 'US';
    await show(
      <AddressDetailPageContent
        existing={readStored}
        onComplete={onComplete}
        supportedCountries={isServed}
      />,
    );
    return onComplete;
  };
  // Later tests list the same collection, where a leftover address would appear as well.
  afterEach(() => documents.delete('payments/ann/billingAddresses/last'));

  test.each([
    ['', undefined],
    [', also if no stored address is found', async () => undefined],
  ])(
    'is filled in completely from the profile and the last billing address%s',
    async (_where, readStored) => {
      const onComplete = await open(account, billing, readStored);
      await press('Save');
      expect(onComplete).toHaveBeenCalledWith(sampleAddress, mockClose);
    },
  );

  test.each<[what: string, privateProfile: Fields, bills: Fields, name: string, email: string, city: string]>(
    [
      [
        "leaves out a guest's generated e-mail address",
        { email: `x@${kGuestEmailDomain}` },
        billing,
        'Sam',
        '',
        'Orlando',
      ],
      [
        'leaves out a billing address in an unsupported country',
        account,
        { ...billing, country: 'CA' },
        'Ann',
        email,
        '',
      ],
      [
        'is empty if the user already has an address',
        { ...account, defaultAddress: sampleAddress },
        billing,
        '',
        '',
        '',
      ],
    ],
  )('%s', async (_what, privateProfile, bills, ...expected) => {
    // In the second row the Canadian billing address is dropped as a whole: the name falls back to
    // 'Ann' from the profile, and the city stays empty.
    await open(privateProfile, bills);
    // The fields are in the order of the table's last three columns, which `expected` collects.
    const shown = ['First Name', 'Email', 'City'].map((field) => screen.getByLabelText(field).props.value);
    expect(shown).toEqual(expected);
  });
});

describe('the billing address', () => {
  // `line1` repeats the id, so rows and reports can be recognised by it. A higher `usedAt` marks a
  // later use.
  const keep = (id: string, country: string, usedAt: number) =>
    documents.set(`payments/ann/billingAddresses/${id}`, { ...sampleAddress, line1: id, country, usedAt });
  const openBilling = async (isShipped: boolean) => {
    // Collects `line1` of each reported address; undefined stands for a report without an address.
    const reports: (string | undefined)[] = [];
    await show(
      <BillingAddress
        onAddressChange={(address) => reports.push(address?.line1)}
        supportedCountries={({ code }) => code === 'US'}
        showBillingAddressToggle
        shippingAddress={isShipped ? { ...sampleAddress, line1: 'shipping' } : undefined}
      />,
    );
    return reports;
  };
  afterEach(() => {
    for (const { id } of documents.list('payments/ann/billingAddresses'))
      documents.delete(`payments/ann/billingAddresses/${id}`);
  });

  test('is chosen from the list, or is the same as the shipping address', async () => {
    keep('home', 'US', 2);
    keep('work', 'US', 1);
    const reports = await openBilling(true);
    // The first report has no address yet. The second preselects 'home', whose `usedAt` of 2 beats
    // the 1 of 'work'.
    expect(reports).toEqual([undefined, 'home']);
    await press('work');
    await press('Billing Address to be same as Shipping Address?');
    expect(screen.queryByText('Billing Address')).toBeNull();
    await press('Billing Address to be same as Shipping Address?');
    // Skips the two reports from opening. 'work' is the press on the row and 'shipping' the toggle
    // switched on; switching it off starts again with undefined and then 'home', so the earlier
    // pick is not restored.
    expect(reports.slice(2)).toEqual(['work', 'shipping', undefined, 'home']);
  });

  test("is not preselected if the last one's country is unsupported, and is unset if the new form is cancelled", async () => {
    keep('maple', 'CA', 2);
    keep('work', 'US', 1);
    const reports = await openBilling(false);
    // 'maple' was used last but is Canadian, so it is not listed, and 'work' is not preselected in
    // its place.
    expect([screen.queryByText('maple'), reports]).toEqual([null, [undefined]]);
    await press('Add New Address');
    for (const field of ['First Name', 'Last Name', 'Address Line 1', 'City', 'ZIP Code']) type(field, 'x');
    // The state is still missing, so the incomplete form has reported nothing new.
    expect(reports).toEqual([undefined]);
    // Plays the part of the state list: the press below calls `navigate`, which picks 'OR' at once
    // and so completes the form.
    mockNavigation.navigate.mockImplementation((_page, { onSelectState }) => onSelectState('OR'));
    await press('Select State');
    expect(reports).toEqual([undefined, 'x']);
    await press('Cancel');
    expect(reports).toEqual([undefined, 'x', undefined]);
  });
});

test('a purchase loses its selected address only once that address has been deleted', async () => {
  // Uses `line1` as the hash too, which gives the three addresses distinct hashes.
  const at = (line1: string): Address => ({ ...sampleAddress, line1, compareHash: line1 });
  documents.set('privateProfiles/ann', {
    defaultAddress: at('home'),
    extraAddresses: [at('work'), at('gym')],
  });
  const onSelect = jest.fn();
  await show(
    <SelectAddressContent
      selected={at('work')}
      onSelect={onSelect}
      onSwitchAddressSelectionMode={() => {}}
    />,
  );
  // `row` counts the delete buttons, not the addresses: 1 is 'gym' and 0 is 'work', so the default
  // address 'home' is not among them.
  const remove = (row: number) =>
    after(() => fireEvent.press(screen.getAllByLabelText('Delete Sam Sample')[row] as never));
  await remove(1);
  expect(documents.get('privateProfiles/ann')).toMatchObject({ extraAddresses: [{ line1: 'work' }] });
  // 'gym' was not the selected address, so the purchase keeps its choice.
  expect(onSelect).not.toHaveBeenCalled();

  const answer = globalThis.fetch;
  // Makes the next deletion fail. It must give one alert and leave the selection alone, because
  // the address still exists.
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await remove(0);
  expect([alert.mock.calls.length, onSelect.mock.calls]).toEqual([1, []]);
  globalThis.fetch = answer;
  await remove(0);
  // One call with an explicit undefined, which tells the purchase that its address is gone.
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});

test('a form with an address closes when another user signs in, who would save it as their own', async () => {
  const Page = forOneUser(AddressDetailPageContent);
  // Drops calls left over from earlier tests, any of which would satisfy the check at the end.
  mockClose.mockClear();
  await show(<Page onComplete={async () => {}} existing={sampleAddress} />);
  expect(screen.getByLabelText('City').props.value).toBe('Orlando');
  // Changes the user while Ann's form is open.
  await after(() => cloud.auth.signInWithCustomToken(hub.accounts.customToken('bo')));
  expect(mockClose).toHaveBeenCalled();
  expect(screen.queryByLabelText('City')).toBeNull();
});
