import type { AddressItem } from '@/api/models/records';
import { useForm } from '@/components/forms/useForm';
import { type AddressValues, addressFormOptions } from '@/domain/address/addressFormOptions';

export const useAddressDetailForm = (initial?: Partial<AddressItem>) =>
  useForm<AddressValues>(addressFormOptions(initial));
