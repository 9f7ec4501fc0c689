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

/** Fills in what is known. Parts of two addresses never mix: whoever has begun to type goes on alone. */
export const useFillIn = (form: Form<AddressValues>) =>
  usePersistFn((known: Partial<AddressItem>) => {
    if (!Object.keys(form.touched).length) form.updateAll(fillIn(known));
  });
