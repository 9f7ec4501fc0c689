import { useEffect, useRef } from 'react';
import { useAddresses } from '@/appComponents/addresses/useAddresses';
import { useForm } from '@/components/forms/useForm';
import { isUsernameChosen } from '@/domain/profile/isUsernameChosen';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { type SellerApplicationValues, sellerApplicationFields } from './sellerApplicationFields';

type Texts = Partial<Pick<SellerApplicationValues, 'firstName' | 'lastName' | 'email' | 'sellerCode'>>;

const useOnceKnown = <T>(value: T | null | undefined, act: (value: T) => void) => {
  const isDone = useRef(false);
  useEffect(() => {
    if (!value || isDone.current) return;
    isDone.current = true;
    act(value);
  });
};

const nationalNumber = (phoneNumber = '') => (/^\+1.{10}$/.test(phoneNumber) ? phoneNumber.slice(2) : '');

/** The application, filled in with what is known about the applicant. Nothing typed is ever overwritten. */
export const useSellerApplicationForm = () => {
  const form = useForm<SellerApplicationValues>(
    {
      ...sellerApplicationFields,
      mobile: {
        ...sellerApplicationFields.mobile,
        defaultValue: nationalNumber(getCurrentUser()?.phoneNumber ?? undefined),
      },
    },
    { resetCustomErrorOnChange: true },
  );
  const fillEmpty = (texts: Texts) =>
    form.updateAll((values) => ({
      ...values,
      firstName: values.firstName || texts.firstName?.trim() || '',
      lastName: values.lastName || texts.lastName?.trim() || '',
      email: values.email || texts.email?.trim().toLowerCase() || '',
      sellerCode: values.sellerCode || texts.sellerCode || '',
    }));

  useOnceKnown(useCurrentUserProfile(), ({ firstName, username }) =>
    fillEmpty({
      firstName: firstName ?? '',
      sellerCode: isUsernameChosen(username) ? username.toLowerCase() : '',
    }),
  );
  useOnceKnown(useCurrentUserPrivateProfile(), ({ lastName, email }) =>
    fillEmpty({ lastName: lastName ?? '', email: email ?? '' }),
  );
  useOnceKnown(useAddresses().defaultAddress, ({ line1, line2, city, state, postalCode }) =>
    form.updateAll((values) => {
      const { addressLine1, addressLine2, zipCode } = values;
      if (addressLine1 || addressLine2 || values.city || values.state || zipCode) return values;
      return {
        ...values,
        addressLine1: line1.trim(),
        addressLine2: line2?.trim(),
        city: city.trim(),
        state: state.trim(),
        zipCode: postalCode.trim(),
      };
    }),
  );
  return form;
};
