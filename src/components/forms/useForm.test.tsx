import { act, renderHook } from '@testing-library/react-native';
import { deferredValid } from '@/domain/validators/deferredValid';
import { optional } from '@/domain/validators/optional';
import { priceNumber } from '@/domain/validators/priceNumber';
import { required } from '@/domain/validators/required';
import { validateUserName } from '@/domain/validators/validateUserName';
import { validationOr } from '@/domain/validators/validationOr';
import { validationUndefined } from '@/domain/validators/validationUndefined';
import { validNumber } from '@/domain/validators/validNumber';
import { renderControlFormField } from './renderControlFormField';
import { useForm } from './useForm';
import { useValidateFormData } from './useValidateFormData';

test('a field shows an error only once it was edited, and a custom error keeps the form invalid until the next edit', () => {
  const { result } = renderHook(() =>
    useForm(
      { username: { defaultValue: '', valid: validateUserName }, bio: { defaultValue: '' } },
      { resetCustomErrorOnChange: true },
    ),
  );
  const messages = (interacted?: boolean) => {
    const field = renderControlFormField(result.current, interacted);
    return [field('username').errorMsg, field('bio').errorMsg];
  };
  expect(messages()).toEqual([undefined, undefined]);
  expect(messages(true)).toEqual(['User name is required', 'This field is required']);

  act(() => renderControlFormField(result.current)('username').onChangeText('ab'));
  expect(messages()).toEqual(['User name must be at least 3 characters', undefined]);

  act(() => {
    result.current.update.username('abc');
    result.current.update.bio('me');
    result.current.loading.username(true);
  });
  expect([result.current.allValid, result.current.loadingState.username]).toEqual([true, true]);

  act(() => result.current.error.username('taken'));
  expect([result.current.allValid, ...messages()]).toEqual([false, 'taken', undefined]);
  act(() => result.current.update.username('abcd'));
  expect([result.current.allValid, ...messages()]).toEqual([true, undefined, undefined]);
});

test('loaded data replaces the values without showing errors, and equal data causes no update', () => {
  const { result } = renderHook(() =>
    useForm({ name: { defaultValue: 'Ann' }, city: { defaultValue: 'Rome' } }),
  );
  const { updateAll, value } = result.current;
  act(() => updateAll((current) => ({ ...current, city: '' })));
  expect(result.current.value).toEqual({ name: 'Ann', city: '' });
  expect(renderControlFormField(result.current)('city').errorMsg).toBeUndefined();
  const loaded = result.current.value;
  act(() => {
    updateAll({ ...loaded });
    result.current.update.name('Ann');
  });
  expect(result.current.value).toBe(loaded);
  expect(result.current.value).not.toBe(value);
  expect(result.current.updateAll).toBe(updateAll);
});

test('the validation of a field can depend on other fields', () => {
  type Listing = { free: boolean; price?: number | null; flatShipping: boolean; fee?: number };
  const { result } = renderHook(() =>
    useForm<Listing>({
      free: { defaultValue: false },
      price: {
        valid: validationOr<Listing['price'], Listing>([
          (_price, { free }) => (free ? optional() : required('')),
          validationUndefined,
          priceNumber,
        ]),
      },
      flatShipping: { defaultValue: false },
      fee: { valid: deferredValid(({ flatShipping }) => (flatShipping ? validNumber : optional)) },
    }),
  );
  const states: unknown[] = [];
  const after = (change: () => void) => {
    act(change);
    states.push([result.current.valid.price.type, result.current.valid.fee.type]);
  };
  after(() => {});
  after(() => result.current.update.price(null));
  after(() => result.current.update.free(true));
  after(() => result.current.update.flatShipping(true));
  after(() => result.current.update.fee(0));
  expect(states).toEqual([
    ['valid', 'valid'],
    ['invalid', 'valid'],
    ['valid', 'valid'],
    ['valid', 'invalid'],
    ['valid', 'valid'],
  ]);
});

test('data outside a form is validated by the same rules', () => {
  type Shipping = { method: string; fee?: number };
  const { result } = renderHook(() =>
    useValidateFormData<Shipping>({
      method: {},
      fee: { valid: deferredValid(({ method }) => (method === 'custom' ? validNumber : optional)) },
    }),
  );
  const passes = (shipping: Shipping) => result.current(shipping)[0];
  expect([passes({ method: 'shippo' }), passes({ method: 'custom' }), passes({ method: '' })]).toEqual([
    true,
    false,
    false,
  ]);
});
