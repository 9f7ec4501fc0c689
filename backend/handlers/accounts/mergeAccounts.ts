import { moveConversations } from '@backend/handlers/chat/moveConversations';
import type { Account, Documents, Market } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { addressEqual } from '@/domain/address/addressEqual';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import type { Fields } from '@/wire/values';

/** Collections in which a user has at most one document, under the user's id. */
const own = ['profiles', 'privateProfiles', 'readonlyProfiles', 'userStats'];
/** Subcollections of a user's document. */
const gathered = [
  ['profiles', 'followings'],
  ['profiles', 'blocked'],
  ['privateProfiles', 'reminders'],
  ['readonlyProfiles', 'ticketOrders'],
  ['payments', 'creditCards'],
  ['payments', 'billingAddresses'],
] as const;
/** Collections whose documents refer to a user, each with the field that holds the user's id. */
const named = [
  ['orders', 'buyerId'],
  ['orders', 'gifting.recipientId'],
  ['sentReferralGifts', 'receiverId'],
  ['tippingOrders', 'tipperId'],
  ['categorizedResources', 'userId'],
  ['redeemedCoupons', 'buyerId'],
] as const;

const isMissing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** Returns `kept`, with its missing fields filled in from `other`. */
const completed = (kept: Fields = {}, other: Fields = {}): Fields => ({
  ...kept,
  ...Object.fromEntries(Object.entries(other).filter(([field]) => isMissing(kept[field]))),
});

const move = (documents: Documents, from: string, to: string) => {
  const data = documents.get(from);
  if (!data) return;
  documents.set(to, completed(documents.get(to), data));
  documents.delete(from);
};

/** The default address of `to`, if there is one, stays the default. */
const joinAddresses = (documents: Documents, from: string, to: string) => {
  const addresses = [to, from].flatMap((uid) => {
    const book: Partial<PrivateProfile> = documents.get(`privateProfiles/${uid}`) ?? {};
    return [book.defaultAddress ?? [], book.extraAddresses ?? []].flat();
  });
  const [defaultAddress, ...extraAddresses] = addresses.filter(
    (address, i) => addresses.findIndex(addressEqual(address)) === i,
  );
  if (defaultAddress)
    documents.set(`privateProfiles/${to}`, { defaultAddress, extraAddresses }, { merge: true });
};

const moveEverything = (documents: Documents, from: string, to: string) => {
  for (const [collection, list] of gathered)
    for (const { id } of documents.list(`${collection}/${from}/${list}`))
      if (id !== to)
        move(documents, `${collection}/${from}/${list}/${id}`, `${collection}/${to}/${list}/${id}`);
  for (const [collection, field] of named)
    for (const { id } of documents.list(collection, { where: [[field, '==', from]] }))
      documents.update(`${collection}/${id}`, { [field]: to });
  moveConversations(documents, from, to);
  // The merged user needs the groups of both accounts: a ticket admits its holder to an event through a group.
  const groups = [to, from].flatMap((uid) => getUserGroupIds(documents.get(`readonlyProfiles/${uid}`) ?? {}));
  joinAddresses(documents, from, to);
  for (const collection of own) move(documents, `${collection}/${from}`, `${collection}/${to}`);
  documents.set(`readonlyProfiles/${to}`, { userGroupIds: [...new Set(groups)] }, { merge: true });
  const followingCount = documents.list(`profiles/${to}/followings`).length;
  documents.set(`userStats/${to}`, { followingCount }, { merge: true });
};

/** Moves all data and ways to sign in from one account into the other. */
const mergeAccounts = ({ documents, accounts }: Market, from: Account, into: Account) => {
  if (documents.has(`stores/${from.uid}`))
    refuse('FAILED_PRECONDITION', 'The account of a store can not be merged into another one.');
  moveEverything(documents, from.uid, into.uid);
  const { isGuest: _, ...claims } = into.claims;
  accounts.put({
    uid: into.uid,
    email: into.email ?? from.email,
    phoneNumber: into.phoneNumber ?? from.phoneNumber,
    displayName: into.displayName ?? from.displayName,
    providers: { ...from.providers, ...into.providers },
    claims: { roles: from.claims.roles, ...claims },
  });
};

export const mergeAccountHandlers: Handlers = {
  /** The token proves that the caller also owns the earlier account, which is merged into theirs and deleted. */
  userApiControllerMergeAccount: ({ params, me, market }) => {
    const user = requireUser(me, params.userId);
    const earlier = market.accounts.verify(params.mergeAccountDto.token);
    if (!earlier) return refuse('INVALID_ARGUMENT', 'Please sign in to your first account again.');
    if (earlier.uid === user.uid) return;
    mergeAccounts(market, earlier, user);
    market.accounts.delete(earlier.uid);
  },

  /** Merges the caller's phone account into the guest account of the token, which becomes a full account. */
  userApiControllerReverseMergeAccount: ({ params, me, market }) => {
    const { documents, accounts } = market;
    const phoneUser = requireUser(me, params.userId);
    const guest = accounts.verify(params.mergeAccountDto.token);
    if (!guest?.claims.isGuest) return refuse('INVALID_ARGUMENT', 'This guest checkout has ended.');
    mergeAccounts(market, phoneUser, guest);
    // The caller's session needs the old account until the next sign-in. Nobody can sign in to it any more.
    accounts.put({ uid: phoneUser.uid, phoneNumber: undefined, email: undefined, providers: {} });
    const { uid } = guest;
    const { phoneNumber, claims } = phoneUser;
    accounts.put({ uid, claims: { roles: claims.roles ?? ['user'] } });
    documents.set(`profiles/${uid}`, { userType: 'normal' }, { merge: true });
    documents.set(`privateProfiles/${uid}`, { phoneNumber, watchPasscodeCount: 0 }, { merge: true });
    return { token: accounts.customToken(uid) };
  },
};
