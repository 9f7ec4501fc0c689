import { randomUUID } from 'node:crypto';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import type { AddressItem } from '@/api/models/records';
import { ProfileUserType } from '@/domain/enums/users';
import { isSeller } from '@/domain/profile/isSeller';

/** The state of a user's application to sell, and the sign-in to the sellers' dashboard. */
export const sellerAccountHandlers: Handlers = {
  userApiControllerGetLatestAppSellerApplication: ({ params: { userId }, me, market: { documents } }) => {
    requireUser(me, userId);
    const [latest] = documents.list('appSellerApplications', {
      where: [['userId', '==', userId]],
      order: [['createdAt', 'desc']],
      limit: 1,
    });
    if (!latest) return { data: null };
    const { status, sellerAddress } = latest.data;
    return { data: { status: status as ApplicationStatus, sellerAddress: sellerAddress as AddressItem } };
  },

  userApiControllerCreateOneTimeLoginCode: ({ me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const { userType = ProfileUserType.normal } = documents.get(`profiles/${uid}`) ?? {};
    // Applicants may use the dashboard too, to fill in their store's profile while they wait.
    const hasApplied = documents
      .list('appSellerApplications', { where: [['userId', '==', uid]] })
      .some(({ data }) => data.status !== ApplicationStatus.Rejected);
    if (!hasApplied && !isSeller({ userType: userType as ProfileUserType }))
      refuse('PERMISSION_DENIED', 'The dashboard is for sellers.');
    return { code: randomUUID(), signature: randomUUID() };
  },
};
