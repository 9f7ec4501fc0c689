/*
 * Turns the user service's stream of address books into component state. `scan` carries the book
 * shown last, so that `keepPlaces` can arrange the next one by it, and `map` then adds `loading:
 * false`.
 */
import { map, scan } from 'rxjs';
import { keepPlaces } from '@/domain/address/keepPlaces';
import type { AddressBook } from '@/services/addresses/AddressBook';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/**
 * Serves as the value before the first emission and as the seed of `scan`, whose empty `addresses`
 * give the first book no earlier places to keep.
 */
const loading: AddressBook & { loading: boolean } = { loading: true, addresses: [], extraAddresses: [] };

/** The signed-in buyer's address book, live. Rows keep their places when another address becomes the default. */
export const useAddresses = () => {
  const { userServiceHelper } = useServiceFactory();
  return useLocalObservable(
    () =>
      userServiceHelper.addresses$.pipe(
        scan(
          (shown: AddressBook, book: AddressBook) => ({
            ...book,
            addresses: keepPlaces(shown.addresses, book.addresses),
          }),
          loading,
        ),
        map((book) => ({ ...book, loading: false })),
      ),
    [userServiceHelper],
    loading,
  );
};
