import type { AddressItem } from '@/api/models/records';
import { useForm } from '@/components/forms/useForm';
import { type AddressValues, addressFormOptions } from '@/domain/address/addressFormOptions';

export const useAddressDetailForm = (initial?: Partial<AddressItem>) =>
  useForm<AddressValues>(addressFormOptions(initial));

/** For `updateAll`: what is known takes the place of what stands in the fields. */
export const fillIn =
  (known: Partial<AddressItem>) =>
  (values: AddressValues): AddressValues => {
    const names = Object.keys(values) as (keyof AddressValues)[];
    return Object.fromEntries(names.map((name) => [name, known[name] ?? values[name]])) as AddressValues;
  };
