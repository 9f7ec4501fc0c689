import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { Fields } from '@/services/cloud/local/values';

/** The documents that every user has under the own id. */
const own = ['profiles', 'privateProfiles', 'readonlyProfiles', 'userStats'];
/** What users gather under these. */
const gathered = [
  ['profiles', 'followings'],
  ['profiles', 'blocked'],
  ['payments', 'creditCards'],
  ['payments', 'billingAddresses'],
] as const;
/** What names its user in a field. */
const named = [
  ['orders', 'buyerId'],
  ['categorizedResources', 'userId'],
  ['redeemedCoupons', 'buyerId'],
] as const;

const isMissing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** What the one has is kept; what it lacks comes from the other. */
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

const moveEverything = (documents: Documents, from: string, to: string) => {
  for (const [collection, list] of gathered)
    for (const { id } of documents.list(`${collection}/${from}/${list}`))
      if (id !== to)
        move(documents, `${collection}/${from}/${list}/${id}`, `${collection}/${to}/${list}/${id}`);
  for (const [collection, field] of named)
    for (const { id } of documents.list(collection, { where: [[field, '==', from]] }))
      documents.update(`${collection}/${id}`, { [field]: to });
  for (const collection of own) move(documents, `${collection}/${from}`, `${collection}/${to}`);
  const followingCount = documents.list(`profiles/${to}/followings`).length;
  documents.set(`userStats/${to}`, { followingCount }, { merge: true });
};

export const mergeAccountHandlers: Handlers = {
  /** The token proves that the earlier account is the caller's as well. That account ends here. */
  userApiControllerMergeAccount: ({ params, me, market: { documents, accounts } }) => {
    const { uid, providers, email, displayName, claims } = requireUser(me, params.userId);
    const earlier = accounts.verify(params.mergeAccountDto.token);
    if (!earlier) return refuse('INVALID_ARGUMENT', 'Please sign in to your first account again.');
    if (earlier.uid === uid) return;
    if (documents.has(`stores/${earlier.uid}`))
      refuse('FAILED_PRECONDITION', 'The account of a store can not be merged into another one.');
    moveEverything(documents, earlier.uid, uid);
    accounts.delete(earlier.uid);
    accounts.put({
      uid,
      email: email ?? earlier.email,
      displayName: displayName ?? earlier.displayName,
      providers: { ...earlier.providers, ...providers },
      claims: { roles: earlier.claims.roles, ...claims },
    });
  },
};
