import { moveConversations } from '@backend/handlers/chat/moveConversations';
import type { Account, Documents, Market } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { addressEqual } from '@/domain/address/addressEqual';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import { compare, type Fields, isMap } from '@/wire/values';

const isMissing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** Returns `kept`, with its missing fields filled in from `other`. */
const completed = (kept: Fields = {}, other: Fields = {}): Fields => ({
  ...kept,
  ...Object.fromEntries(Object.entries(other).filter(([field]) => isMissing(kept[field]))),
});

/**
 * Replaces the user id `from` at any depth, but only in fields with an id in their name: the short ids of the seeded
 * users are also words that somebody may have typed.
 */
const renamed = (value: unknown, from: string, to: string, field = ''): unknown => {
  if (value === from) return /^u?id$|Id/.test(field) ? to : value;
  if (Array.isArray(value)) return value.map((item) => renamed(item, from, to, field));
  if (!isMap(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, renamed(inner, from, to, name)]),
  );
};

/** Replaces the user id `from` in a document's path and fields. */
const moveDocument = (documents: Documents, path: string, from: string, to: string) => {
  const data = documents.get(path);
  const moved = renamed(data, from, to) as Fields;
  const ids = path.split('/').map((id) => (id === from ? to : id));
  const target = ids.join('/');
  if (target === path) {
    if (compare(data, moved) !== 0) documents.set(path, moved);
    return;
  }
  documents.delete(path);
  // Drop documents that link the two accounts: users can't follow, block or invite themselves.
  const isAboutBoth = ids.indexOf(to) !== ids.lastIndexOf(to);
  if (!isAboutBoth) documents.set(target, completed(documents.get(target), moved));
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

/**
 * Corrects the user's counts after a merge, and those of their followers and followed users: both accounts may have
 * followed the same user, or have had the same follower.
 */
const updateCounts = (documents: Documents, uid: string) => {
  const follows = documents.paths().flatMap((path) => {
    const [, follower, list, followed] = path.split('/');
    return list === 'followings' ? [[follower, followed]] : [];
  });
  for (const id of new Set([uid, ...follows.filter((pair) => pair.includes(uid)).flat()])) {
    const followerCount = follows.filter(([, followed]) => followed === id).length;
    const followingCount = follows.filter(([follower]) => follower === id).length;
    documents.set(`userStats/${id}`, { followerCount, followingCount }, { merge: true });
  }
  const referralCount = documents.list(`userStats/${uid}/userReferrals`).length;
  documents.set(`userStats/${uid}`, { referralCount }, { merge: true });
};

const moveEverything = (documents: Documents, from: string, to: string) => {
  moveConversations(documents, from, to);
  // The merged user needs the groups of both accounts: a ticket admits its holder to an event through a group.
  const groups = [to, from].flatMap((uid) => getUserGroupIds(documents.get(`readonlyProfiles/${uid}`) ?? {}));
  joinAddresses(documents, from, to);
  // Go through all documents: a list of the collections that contain user ids would miss new ones. Skip the viewers of
  // shows: they are updated from the connections, and the earlier account may still be connected.
  for (const path of documents.paths())
    if (!path.includes('/viewers/')) moveDocument(documents, path, from, to);
  documents.set(`readonlyProfiles/${to}`, { userGroupIds: [...new Set(groups)] }, { merge: true });
  updateCounts(documents, to);
};

/** Moves all data, the phone number, the e-mail address and the linked providers from one account into the other. */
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
    // Keep the old account, which the caller's session needs until the next sign-in. Without these fields, nobody can
    // sign in to it any more.
    accounts.put({ uid: phoneUser.uid, phoneNumber: undefined, email: undefined, providers: {} });
    const { uid } = guest;
    const { phoneNumber, claims } = phoneUser;
    accounts.put({ uid, claims: { roles: claims.roles ?? ['user'] } });
    documents.set(`profiles/${uid}`, { userType: 'normal' }, { merge: true });
    documents.set(`privateProfiles/${uid}`, { phoneNumber, watchPasscodeCount: 0 }, { merge: true });
    return { token: accounts.customToken(uid) };
  },
};
