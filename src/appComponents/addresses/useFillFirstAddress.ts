/*
 * Prefills the form for a new address when the buyer has none saved yet. The private profile is
 * read first, and a saved address ends the work there; otherwise the profile and the billing
 * addresses are loaded together and merged. The result goes through `useFillIn`, which leaves the
 * form alone once the user has typed, so a slow answer overwrites nothing.
 */
import { useEffect } from 'react';
import type { AddressItem } from '@/api/models/records';
import type { Form } from '@/components/forms/useForm';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import { hasProfileBasicInfo } from '@/domain/profile/hasProfileBasicInfo';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { toAddressBook } from '@/services/addresses/AddressBook';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import type { SupportedCountries } from './AddressParamList';
import { useFillIn } from './useAddressDetailForm';

interface FillOptions {
  /** False while an existing address is edited: nothing is prefilled then. */
  isNew?: boolean;
  /**
   * If left out, every country counts as supported.
   */
  supportedCountries?: SupportedCountries;
}

/** Prefills a buyer's first address with the details from sign-up and the default billing address. */
export const useFillFirstAddress = (
  form: Form<AddressValues>,
  { isNew = true, supportedCountries }: FillOptions = {},
) => {
  const uid = useCurrentUserId();
  const { privateProfileService } = useServiceFactory();

  const readKnown = usePersistFn(async (profileId: string): Promise<Partial<AddressItem>> => {
    const account: Partial<PrivateProfile> = (await userPrivateProfileDoc(profileId).get()).data() ?? {};
    // An empty result changes nothing, because `fillIn` keeps the present value of each field that
    // is not known.
    if (toAddressBook(account).addresses.length) return {};
    const [profile, bills] = await Promise.all([
      userProfileDoc(profileId).get(),
      privateProfileService.privateProfileApiControllerGetBillingAddresses({ profileId }),
    ]);
    const { firstName, lastName } = profile.data() ?? {};
    const { email, phoneNumber: primaryPhone } = account;
    const isServed = supportedCountries ?? (() => true);
    // The billing address is spread last, so its fields win: with 'Ann' in the profile and 'Sam'
    // on the bill, the form shows 'Sam'. Spreading false or undefined adds nothing, so either part
    // may be missing.
    return {
      ...(hasProfileBasicInfo({ firstName, lastName }, { email }) && {
        firstName,
        lastName,
        email,
        primaryPhone,
      }),
      ...bills.find(({ isDefault, country }) => isDefault && isServed({ code: country })),
    };
  });
  const fill = useFillIn(form);
  useEffect(() => {
    // A failed read is only reported, and the form stays unfilled.
    if (uid && isNew) readKnown(uid).then(fill, captureException);
  }, [uid, isNew, readKnown, fill]);
};
