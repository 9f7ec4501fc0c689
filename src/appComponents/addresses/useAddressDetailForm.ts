import type { AddressItem } from '@/api/models/records';
import { type Form, useForm } from '@/components/forms/useForm';
import { type AddressValues, addressFormOptions } from '@/domain/address/addressFormOptions';
import { usePersistFn } from '@/services/async/usePersistFn';

export const useAddressDetailForm = (initial?: Partial<AddressItem>) =>
  useForm<AddressValues>(addressFormOptions(initial));

const fillIn =
  (known: Partial<AddressItem>) =>
  (values: AddressValues): AddressValues => {
    const names = Object.keys(values) as (keyof AddressValues)[];
    return Object.fromEntries(names.map((name) => [name, known[name] ?? values[name]])) as AddressValues;
  };

/**
 * Returns a function that prefills the form with the known values. It does nothing once the user has typed something,
 * so that parts of two addresses never mix.
 */
export const useFillIn = (form: Form<AddressValues>) =>
  usePersistFn((known: Partial<AddressItem>) => {
    if (!Object.keys(form.touched).length) form.updateAll(fillIn(known));
  });
