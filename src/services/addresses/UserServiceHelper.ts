import { filter, firstValueFrom, map, timeout } from 'rxjs';
import type { AddressItem, StoredAddress } from '@/api/models/records';
import type { UpdateBuyerAddressRequest } from '@/api/models/users';
import type { UserApi } from '@/api/resources/UserApi';
import { docDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { type AddressBook, addressPosition, toAddressBook } from './AddressBook';

type UserService = Pick<UserApi, 'userApiControllerUpdateBuyerAddress' | 'userApiControllerWatchSeller'>;
type Decide = (book: AddressBook) => UpdateBuyerAddressRequest | undefined;

/** How long the next change waits for the previous one to appear in `addresses$`, in ms. */
const REWRITE_TIME = 5000;

/** The buyer's address book. The methods request changes, and `addresses$` emits the book that the backend writes. */
export class UserServiceHelper {
  readonly addresses$ = skipForUnauthenticatedUsers(
    (uid) => docDataWithId(userPrivateProfileDoc(uid)).pipe(map(toAddressBook)),
    toAddressBook({}),
  );
  private lastRewrite: Promise<unknown> = Promise.resolve();

  constructor(private readonly userService: UserService) {}

  async getDefaultAddress(): Promise<StoredAddress | undefined> {
    const me = currentUserId();
    if (!me) return undefined;
    const profile = await userPrivateProfileDoc(me).get({ source: 'server' });
    return profile.data()?.defaultAddress ?? undefined;
  }

  /** A new address becomes the default. */
  addressAdd(address: AddressItem): Promise<StoredAddress> {
    return this.store(() => ({ address, asDefault: true, pos: -1 }));
  }

  /** The changed address becomes the default. One that is no longer in the book is added. */
  addressUpdate(compareHash: string, address: AddressItem): Promise<StoredAddress> {
    return this.store((book) => ({
      address,
      asDefault: true,
      ...(addressPosition(book, compareHash) ?? { pos: -1 }),
    }));
  }

  async addressMarkAsDefault(compareHash: string): Promise<void> {
    await this.change((book) => {
      const { pos = -1 } = addressPosition(book, compareHash) ?? {};
      const address = book.extraAddresses[pos];
      return address && { address, asDefault: true, pos };
    });
  }

  async addressDelete(compareHash: string): Promise<void> {
    await this.change((book) => {
      const position = addressPosition(book, compareHash);
      return position && { deleteThis: true, ...position };
    });
  }

  /** Reports to the backend which seller the buyer is looking at. Never rejects. */
  async reportRecentlyViewedSeller(sellerId: string): Promise<void> {
    try {
      const userId = await firstValueFrom(currentUserId$);
      if (!userId || userId === sellerId) return;
      await this.userService.userApiControllerWatchSeller({ userId, watchSellerRequest: { sellerId } });
    } catch (failure) {
      onErrorIgnore(failure);
    }
  }

  private async store(decide: Decide): Promise<StoredAddress> {
    const { request, address } = (await this.change(decide)) ?? {};
    if (address) return address;
    throw new Error(`'address' is expected in ${request?.pos === -1 ? 'create' : 'update'} address response`);
  }

  /** Requests refer to addresses by index, so each change waits until the previous one has updated the book. */
  private change(decide: Decide) {
    const changed = this.lastRewrite.then(async () => {
      const before = await firstValueFrom(this.addresses$);
      const request = decide(before);
      if (!request) return undefined;
      const userId = currentUserId();
      if (!userId) throw new Error('Please sign in first.');
      const { address } = await this.userService.userApiControllerUpdateBuyerAddress({
        userId,
        updateBuyerAddressRequest: request,
      });
      return { request, address, before };
    });
    this.lastRewrite = changed
      .then((change) => {
        if (!change) return;
        const { request, address, before } = change;
        const isRewritten = (book: AddressBook) =>
          'deleteThis' in request
            ? book.addresses.length < before.addresses.length
            : book.defaultAddress?.compareHash === address?.compareHash;
        return firstValueFrom(this.addresses$.pipe(filter(isRewritten), timeout(REWRITE_TIME)));
      })
      .catch(onErrorIgnore);
    return changed;
  }
}
