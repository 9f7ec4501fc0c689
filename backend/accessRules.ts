import type { Account, Documents, Tree } from '@backend/market';
import { readField } from '@/wire/documents';
import { compare, type Fields } from '@/wire/values';

/** Who accesses which document. `ids` holds the parts of the path that the rule names in braces, like `{owner}`. */
interface Access {
  me: Account | null;
  ids: Record<string, string | undefined>;
  /** The stored document; undefined if there is none. */
  document: Fields | undefined;
}
interface Reading extends Access {
  documents: Documents;
}
interface Change extends Reading {
  /** The document after the write; undefined for a deletion. */
  changed: Fields | undefined;
}
interface DocumentRule {
  read?(access: Reading): boolean;
  /** Replaces `read` for queries: some documents are open to every user who knows their id, but not to searches. */
  find?(access: Reading): boolean;
  /** Returns the fields that are hidden from this reader. */
  conceal?(access: Access): string[];
  write?(change: Change): boolean;
}

const everybody = () => true;
const isOwner = ({ me, ids }: Access) => me !== null && me.uid === ids.owner;
const ownerDeletes = (change: Change) => isOwner(change) && !change.changed;
const isNamedIn =
  (...fields: string[]) =>
  ({ me, document }: Access) =>
    me !== null && (!document || fields.some((field) => document[field] === me.uid));
const ownerChangesOnly =
  (...fields: string[]) =>
  (change: Change) =>
    isOwner(change) && changedFields(change).every((field) => fields.includes(field));
const changedFields = ({ document = {}, changed = {} }: Change) =>
  Object.keys({ ...document, ...changed }).filter(
    (field) => document[field] === undefined || compare(document[field], changed[field] ?? null) !== 0,
  );

/** Returns the user id of a live show's host, or of the seller who has announced an upcoming show. */
const sellerOf = (documents: Documents, show: string) => {
  const document = documents.get(show);
  return readField(document, 'primary.userId') ?? document?.userId;
};
const isSellerOf =
  (collection: string) =>
  ({ me, ids, documents }: Change) =>
    me !== null && sellerOf(documents, `${collection}/${ids.show}`) === me.uid;

const membersOf = (session: Fields | undefined) => (Array.isArray(session?.userIds) ? session.userIds : []);
const isMember = ({ me, ids, documents }: Reading) =>
  me !== null && membersOf(documents.get(`shareplaySessions/${ids.session}`)).includes(me.uid);
const changesSession = (change: Change) => {
  const { me, document, changed } = change;
  if (!me || !changed) return false;
  const othersIn = (session?: Fields) => membersOf(session).filter((uid) => uid !== me.uid);
  if (compare(othersIn(document), othersIn(changed)) !== 0) return false;
  if (!document) return changed.creatorId === me.uid && membersOf(changed).length === 1;
  const mayChange = ['userIds', 'updatedAt', isMember(change) && changed.available === false && 'available'];
  return changedFields(change).every((field) => mayChange.includes(field));
};
/** Members write only their own documents: the id must be their user id, or begin with it and a hyphen. */
const changesOwnInSession = (change: Change) =>
  isMember(change) &&
  `${change.ids.own}-`.startsWith(`${change.me?.uid}-`) &&
  [change.document, change.changed].every((one) => !one || one.userId === change.me?.uid);

/** Documents that everybody can read, and only the server can write. */
const publicDocuments = [
  'config/{config}',
  'categories/{category}',
  'taxCodes/{taxCode}',
  'badges/{badge}',
  'featuredShows/{show}',
  'featuredStores/{store}',
  'links/{link}',
  'referralGifts/{gift}',
  'userStats/{user}',
  'profiles/{user}/badges/{badge}',
  'stores/{store}',
  'stores/{store}/comments/{comment}',
  'stores/{store}/blocked/{user}',
  'publicLiveStreamStates/{show}',
  'liveStreams/{show}',
  'liveStreams/{show}/auctions/{auction}',
  'liveStreams/{show}/auctions/{auction}/bids/{bid}',
  'liveStreams/{show}/comments/{comment}',
  'liveStreams/{show}/gifts/{gift}',
  'liveStreams/{show}/giveawayItems/{giveaway}',
  'liveStreams/{show}/giveawayItems/{giveaway}/entrants/{user}',
  'liveStreams/{show}/purchases/{purchase}',
  'liveStreams/{show}/timers/{timer}',
  'liveStreams/{show}/tips/{tipJar}',
  'liveStreams/{show}/twoWayStreamRecords/{call}',
  'liveStreams/{show}/viewers/{user}',
  'upcomingShows/{show}/comments/{comment}',
  'upcomingShows/{show}/giveawayItems/{giveaway}',
  'upcomingShows/{show}/giveawayItems/{giveaway}/entrants/{user}',
  'upcomingShows/{show}/timers/{timer}',
  'showEvents/{event}',
  'showEvents/{event}/blocked/{user}',
  'showEvents/{event}/comments/{comment}',
  'showEvents/{event}/featuredShows/{show}',
  'showEvents/{event}/featuredStores/{store}',
  'showEvents/{event}/sellerApplicationsTemplates/{template}',
  'showEvents/{event}/templates/{template}',
  'showEvents/{event}/tickets/{ticket}',
  'appGlobal/{promotion}',
  'appGlobal/{promotion}/blocked/{user}',
  'appGlobal/{promotion}/comments/{comment}',
];

/** The label, the slip and the tracking of a gift would reveal its receiver's address too. */
const concealedFromGiver = ['shippingAddress', 'shipment', 'packingSlip', 'sellerTrackingInfo'];
/** What a gift has cost its giver. */
const concealedFromReceiver = [
  'total',
  'totalPriceIncludeSlaveOrders',
  'totalRefundIncludeSlaveOrders',
  'shippingFee',
  'couponDiscountProductAmount',
  'couponDiscountShippingFeeAmount',
  'priceComponents',
  'orderChargeDistribution',
  'sendItem',
];

/**
 * What an app may do with documents directly; the server's own handlers may do everything.
 * The first matching row decides. A path without a row is refused: coupons, patrons and clips have none on purpose.
 * A query is allowed when its "==" and "array-contains" filters describe a document that may be read.
 * "/**" at the end means the document and all below it.
 */
const documentRules: [path: string, rule: DocumentRule][] = [
  ...publicDocuments.map((path): [string, DocumentRule] => [path, { read: everybody }]),
  ['privateProfiles/{owner}/**', { read: isOwner, write: isOwner }],
  ['readonlyProfiles/{owner}/**', { read: isOwner }],
  ['payments/{owner}/**', { read: isOwner }],
  [
    'profiles/{owner}',
    {
      read: everybody,
      write: (change) => ownerDeletes(change) || ownerChangesOnly('avatar', 'hideBadgeInProfile')(change),
    },
  ],
  ['profiles/{owner}/followings/{followed}', { read: everybody, write: ownerDeletes }],
  ['profiles/{owner}/blocked/{blocked}', { read: isOwner }],
  [
    'categorizedResources/{resource}',
    {
      read: everybody,
      write: ({ me, document, changed }) => me !== null && document?.userId === me.uid && !changed,
    },
  ],
  [
    'stores/{owner}/publicListings/{listing}',
    { read: everybody, write: (change) => ownerDeletes(change) || ownerChangesOnly('createdAt')(change) },
  ],
  ['stores/{owner}/onboardingPushes/{post}', { read: isOwner }],
  ['onboardingPushes/{post}', { read: ({ me }) => me !== null }],
  ['stores/{owner}/listings/{listing}', { read: isOwner }],
  ['stores/{owner}/pickupAddresses/{address}', { read: isOwner }],
  [
    'liveStreams/{show}/listings/{listing}',
    {
      read: everybody,
      write: (change) =>
        change.me !== null &&
        change.document?.sellerId === change.me.uid &&
        (!change.changed || changedFields(change).every((field) => field === 'createdAt')),
    },
  ],
  [
    'liveStreams/{show}/favorites/{favorite}',
    { write: ({ me, document, changed }) => me !== null && !document && changed?.userId === me.uid },
  ],
  ['liveStreams/{show}/admissions/{owner}', { read: isOwner }],
  ['liveStreams/{show}/sendItems/{item}', { read: isNamedIn('fromUserId', 'toUserId') }],
  [
    'upcomingShows/{show}',
    { read: everybody, write: (change) => isSellerOf('upcomingShows')(change) && !change.changed },
  ],
  ['upcomingShows/{show}/sendItems/{item}', { read: isNamedIn('fromUserId', 'toUserId') }],
  ['liveStreams/{show}/blocked/{user}', { read: everybody, write: isSellerOf('liveStreams') }],
  ['upcomingShows/{show}/blocked/{user}', { read: everybody, write: isSellerOf('upcomingShows') }],
  ['showEvents/{event}/sellerApplications/{application}', { read: isNamedIn('sellerId') }],
  ['appSellerApplications/{application}', { read: isNamedIn('userId') }],
  ['videoUploads/{upload}', { read: isNamedIn('userId') }],
  [
    'messages/{message}',
    {
      read: ({ me, document }) =>
        document?.visibility !== 'private' || isNamedIn('userIdFrom', 'userIdTo')({ me, document, ids: {} }),
    },
  ],
  [
    'shareplaySessions/{session}',
    {
      read: ({ me }) => me !== null,
      find: ({ me, document }) => me !== null && membersOf(document).includes(me.uid),
      write: changesSession,
    },
  ],
  ['shareplaySessions/{session}/viewing/{own}', { read: isMember, write: changesOwnInSession }],
  ['shareplaySessions/{session}/groupWishlist/{own}', { read: isMember, write: changesOwnInSession }],
  ['userStats/{owner}/userReferrals/{referral}', { read: isOwner }],
  ['sentReferralGifts/{gift}', { read: isNamedIn('receiverId') }],
  ['tippingOrders/{order}', { read: isNamedIn('tipperId', 'recipientId') }],
  ['redeemedCoupons/{coupon}', { read: isNamedIn('buyerId') }],
  [
    'orders/{order}',
    {
      read: (access) =>
        isNamedIn('buyerId', 'sellerId')(access) ||
        (access.me !== null && readField(access.document, 'gifting.recipientId') === access.me.uid),
      conceal: ({ me, document }) => {
        if (!document?.gifting || document.sellerId === me?.uid) return [];
        return document.buyerId === me?.uid ? concealedFromGiver : concealedFromReceiver;
      },
    },
  ],
  [
    'reports/{report}',
    { write: ({ me, document, changed }) => me !== null && !document && changed?.reporterId === me.uid },
  ],
];

interface TreeAccess extends Pick<Access, 'me' | 'ids'> {
  /** The stored value of the branch that the rule names. */
  entry: unknown;
  /** What a write puts into that branch. */
  written: unknown;
}
const isOwnEntry = ({ me, entry, written }: TreeAccess) =>
  me !== null && [entry, written].every((one) => ((one as Fields | null)?.uid ?? me.uid) === me.uid);

/** Which branches of the realtime database an app may read and write. All others are closed. */
const treeRules: [path: string, mayUse: (access: TreeAccess) => boolean][] = [
  ['status/{owner}/**', ({ me, ids }) => me !== null && me.uid === ids.owner],
  ['liveStreamViewers/{show}/{entry}/**', isOwnEntry],
  ['upcomingShowViewers/{show}/{entry}/**', isOwnEntry],
  // Always empty: the app listens to this path to keep its connection open.
  ['lineInUse', ({ written }) => written === null],
];

const findRule = <Rule>(rules: [RegExp, Rule][], path: string) => {
  for (const [pattern, rule] of rules) {
    const ids = pattern.exec(path)?.groups;
    if (ids) return { rule, ids };
  }
  return undefined;
};
const withPatterns = <Rule>(rules: [string, Rule][]) =>
  rules.map(([path, rule]): [RegExp, Rule] => {
    const named = path.replace('/**', '').replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
    return [new RegExp(`^(?<top>${named})${path.endsWith('/**') ? '(?:/.+)?' : ''}$`), rule];
  });
const documentPatterns = withPatterns(documentRules);
const treePatterns = withPatterns(treeRules);

const mayLook =
  (how: 'read' | 'find') =>
  (me: Account | null, path: string, document: Fields | undefined, documents: Documents) => {
    const found = findRule(documentPatterns, path);
    return (
      (found?.rule[how] ?? found?.rule.read)?.({ me, ids: found?.ids ?? {}, document, documents }) ?? false
    );
  };
export const mayReadDocument = mayLook('read');
export const mayFindDocument = mayLook('find');

/** Returns the document without the fields that this reader may not see. */
export const showDocument = (me: Account | null, path: string, document: Fields): Fields => {
  const found = findRule(documentPatterns, path);
  const concealed = found?.rule.conceal?.({ me, ids: found.ids, document }) ?? [];
  if (!concealed.length) return document;
  return Object.fromEntries(Object.entries(document).filter(([field]) => !concealed.includes(field)));
};

export const mayWriteDocument = (
  me: Account | null,
  path: string,
  changed: Fields | undefined,
  documents: Documents,
) => {
  const found = findRule(documentPatterns, path);
  const document = documents.get(path);
  return found?.rule.write?.({ me, ids: found.ids, document, changed, documents }) ?? false;
};

/** Whether the user can read the branch at `path`, or write `value` there. */
export const mayUseBranch = (me: Account | null, path: string, tree: Tree, value: unknown = null) => {
  const keys = path.split('/').filter(Boolean);
  const found = findRule(treePatterns, keys.join('/'));
  if (!found) return false;
  const { top = '' } = found.ids;
  const written = keys.slice(top.split('/').length).reduceRight((inner, key) => ({ [key]: inner }), value);
  return found.rule({ me, ids: found.ids, entry: tree.read(top), written });
};

const pickerChannel = /^(?<kind>liveShow|upcomingShow)-(?<show>[^/]+)-randomSelectorModalStateRTM$/;

/**
 * Whether the user may send to this channel. Only the server sends comments and live shows' upvotes, and only a show's
 * host sends the random picker's state.
 */
export const maySpeakIn = (me: Account | null, channel: string, documents: Documents) => {
  if (/^(comments|comment-upvotes(?!-upcoming))-/.test(channel)) return false;
  const { kind, show } = pickerChannel.exec(channel)?.groups ?? {};
  if (!kind) return true;
  const seller = sellerOf(documents, `${kind === 'liveShow' ? 'liveStreams' : 'upcomingShows'}/${show}`);
  return me !== null && seller === me.uid;
};
