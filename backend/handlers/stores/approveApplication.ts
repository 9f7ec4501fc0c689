import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents, Market } from '@backend/market';
import { sendPush } from '@backend/pushes/sendPush';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { ProfileUserType, StoreType } from '@/domain/enums/users';
import { totalQuantity } from '@/domain/listing/listingStock';
import { Timestamp } from '@/wire/values';

const CATALOG_PICKS = 6;

/**
 * Creators pick products in the dashboard's catalog. The local backend has no catalog, so they get products of other
 * creators.
 */
const stockFromCatalog = (documents: Documents, sellerId: string) => {
  const catalog = documents
    .list('stores', { where: [['storeType', '==', StoreType.Creator]] })
    .flatMap(({ id }) => documents.list(`stores/${id}/publicListings`))
    .filter(({ data }) => totalQuantity(data) !== 0);
  const now = Timestamp.now();
  for (const { id, data } of catalog.slice(0, CATALOG_PICKS))
    documents.set(`stores/${sellerId}/listings/${sellerId}-${id}`, {
      ...data,
      sellerId,
      rating: undefined,
      soldQuantityLast7Days: 0,
      createdAt: now,
      updatedAt: now,
    });
};

/** Approves an application to sell: the applicant becomes a seller, with a store to set up. */
export const approveApplication = (market: Market, applicationId: string) => {
  const { documents, accounts } = market;
  const application = `appSellerApplications/${applicationId}`;
  const { userId, storeType, storeName, sellerCode } = documents.get(application) ?? {};
  const account = accounts.get(String(userId));
  // The applicant may have deleted the account meanwhile.
  if (!account || !documents.has(`profiles/${account.uid}`)) return;
  const { uid, claims } = account;
  accounts.put({ uid, claims: { ...claims, roles: ['user', 'seller'] } });
  documents.update(`profiles/${uid}`, {
    userType: ProfileUserType.verifiedSeller,
    storeType,
    storeFrontName: storeName,
    urlCode: sellerCode,
  });
  documents.set(`stores/${uid}`, {
    name: storeName,
    storeType,
    profile: profileCopy(documents, uid),
    createdAt: Timestamp.now(),
  });
  if (storeType === StoreType.Creator) stockFromCatalog(documents, uid);
  // Lets the seller go live from a browser, as the local backend is mostly used with one.
  documents.set(`privateProfiles/${uid}`, { shouldStartShowByWeb: true }, { merge: true });
  documents.update(application, { status: ApplicationStatus.Approved });
  sendPush(market, uid, {
    title: 'You are approved to sell',
    body: 'Set up your store, and go live.',
    data: { type: 'sellerApplicationApproved' },
  });
};
