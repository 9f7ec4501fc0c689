import type { Documents } from '@backend/market';
import type { AvailableChannel } from '@/api/models/postLinks';
import { RovantaConnectionStatus } from '@/domain/enums/sellerTools';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { type PartnerAccount, partnerAccount } from './PartnerAccount';

/** Creates the seller's posts on the social platform: one for each product, and another if it has a second picture. */
const postProducts = (account: PartnerAccount, accountExtId: string, listings: Listing[]) => {
  const pictures = [
    ...listings.map(({ id, name, defaultImage }) => [`${id}-new`, defaultImage, `New in: ${name}`]),
    ...listings.map(({ id, extraImages }) => [`${id}-up-close`, extraImages?.[0]]),
  ];
  pictures.forEach(([extId, mediaUrl, caption], position) => {
    if (!extId || !mediaUrl) return;
    account.put('posts', {
      id: extId,
      extId,
      accountExtId,
      position,
      caption,
      mediaUrl,
      mediaType: 'IMAGE',
      mediaProductType: 'FEED',
    });
  });
};

/** Connects the store's Facebook page and Instagram account, or reconnects them, as a seller would in the dashboard. */
export const connectMetaAccounts = (documents: Documents, sellerId: string, { hasInstagram = true } = {}) => {
  const account = partnerAccount(documents, sellerId);
  const {
    storeFrontName,
    username = sellerId,
    avatar,
  }: Partial<Profile> = documents.get(`profiles/${sellerId}`) ?? {};
  const page: AvailableChannel = {
    extId: `page-${sellerId}`,
    name: storeFrontName ?? username,
    type: 'fb_page',
    profilePictureUrl: avatar,
  };
  account.put('connections', { id: 'facebook', platform: 'fb', reaches: [page], isExpired: false });
  if (hasInstagram) {
    const extId = `account-${sellerId}`;
    const reaches: AvailableChannel[] = [{ ...page, extId, name: username, type: 'ig_account' }];
    account.put('connections', { id: 'instagram', platform: 'ig', reaches, isExpired: false });
    const listings = documents.list(`stores/${sellerId}/publicListings`);
    postProducts(
      account,
      extId,
      listings.map(({ id, data }) => ({ ...data, id }) as Listing),
    );
  }
  documents.set(
    `privateProfiles/${sellerId}`,
    { rovanta: { connectionStatus: RovantaConnectionStatus.Success, waitingForAppSetup: true } },
    { merge: true },
  );
};
