import type { CreateAppSellerApplicationRequestV3 } from '@/api/models/users';
import { StoreType } from '@/domain/enums/users';
import { clearPhoneFormat } from '@/domain/validators/clearPhoneFormat';
import {
  filledSocials,
  kProductSourceKvrCatalog,
  type SellerApplicationValues,
} from './form/sellerApplicationFields';
import { socialAccountUrlFromHandle } from './form/socialNetworks';

export const phoneNumberOf = ({ countryCode, mobile }: SellerApplicationValues) =>
  countryCode.trim() + clearPhoneFormat(mobile);

/** The request that sends a completed application. */
export const sellerApplicationRequest = (
  values: SellerApplicationValues,
): CreateAppSellerApplicationRequestV3 => {
  const sellerCode = values.sellerCode.trim().toLowerCase();
  const name = { firstName: values.firstName.trim(), lastName: values.lastName.trim() };
  const email = values.email.trim();
  const phone = phoneNumberOf(values);
  const accounts = filledSocials(values.socials).map(({ type, handle }) => [
    type,
    socialAccountUrlFromHandle(type, handle),
  ]);
  return {
    storeType: values.productSource === kProductSourceKvrCatalog ? StoreType.Creator : StoreType.Business,
    sellerCode,
    ...name,
    storeName: sellerCode,
    email: email.toLowerCase(),
    phone,
    socialAccounts: Object.fromEntries(accounts),
    country: 'US',
    sellerAddress: {
      ...name,
      primaryPhone: phone,
      email,
      line1: values.addressLine1.trim(),
      line2: values.addressLine2?.trim(),
      city: values.city.trim(),
      state: values.state.trim(),
      country: 'US',
      postalCode: values.zipCode.trim(),
    },
    productSource: values.productSource,
    allowSMS: values.receiveUpdatesViaSMS,
  };
};
