import { useRef } from 'react';
import { Subject } from 'rxjs';
import type { Address } from '@/domain/address/Address';
import { useStableRef } from '@/services/observables/useStableRef';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Fills a guest's contact fields from the shipping address. The arguments are the current values of the fields. */
export const useContactFromAddress = (phoneNumber = '', email = '') => {
  const phoneNumbers$ = useStableRef(() => new Subject<string>());
  const emails$ = useStableRef(() => new Subject<string>());
  const filledIn = useRef<Partial<Address>>({});
  return {
    phoneNumbers$,
    emails$,
    /** Leaves fields that the guest has filled in already. */
    fillIn: (address: Address) => {
      if (!phoneNumber.trim()) {
        filledIn.current.primaryPhone = address.primaryPhone;
        phoneNumbers$.next(address.primaryPhone);
      }
      if (!email.trim()) {
        filledIn.current.email = address.email;
        emails$.next(address.email);
      }
    },
    /** Empties the fields again, unless the guest has changed them since. */
    takeBack: () => {
      const old = filledIn.current;
      filledIn.current = {};
      if (old.primaryPhone && digitsOf(phoneNumber).endsWith(digitsOf(old.primaryPhone)))
        phoneNumbers$.next('');
      if (old.email && old.email.trim() === email) emails$.next('');
    },
  };
};
