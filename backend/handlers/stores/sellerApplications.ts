import { randomUUID } from 'node:crypto';
import { toStored } from '@backend/handlers/accounts/addresses';
import { isTaken } from '@backend/handlers/accounts/usernames';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { ProfileUserType } from '@/domain/enums/users';
import { isSeller } from '@/domain/profile/isSeller';
import { validateSellerCode } from '@/domain/validators/validateSellerCode';
import { Timestamp } from '@/wire/values';

/** Whether the URL with this code already leads to somebody else's store or to an event. */
const leadsElsewhere = (documents: Documents, code: string, uid: string) =>
  [...documents.list('profiles').filter(({ id }) => id !== uid), ...documents.list('showEvents')].some(
    ({ data }) => String(data.urlCode ?? '').toLowerCase() === code.toLowerCase(),
  );

/** Whether nobody else has this code as a username or URL code, or in an application that wasn't rejected. */
const isFree = (documents: Documents, code: string, uid: string) =>
  !isTaken(documents, code, uid) &&
  !leadsElsewhere(documents, code, uid) &&
  !documents
    .list('appSellerApplications', { where: [['sellerCode', '==', code.toLowerCase()]] })
    .some(({ data }) => data.userId !== uid && data.status !== ApplicationStatus.Rejected);

export const sellerApplicationHandlers: Handlers = {
  appSellerApplicationApiControllerValidateSellerCode: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const { sellerCode } = params;
    return { unique: validateSellerCode(sellerCode).type === 'valid' && isFree(documents, sellerCode, uid) };
  },

  appSellerApplicationApiControllerCreateV3: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const application = params.createAppSellerApplicationRequestV3;
    const { sellerCode, socialAccounts, sellerAddress } = application;
    const { userType = ProfileUserType.normal } = documents.get(`profiles/${uid}`) ?? {};
    if (isSeller({ userType: userType as ProfileUserType }))
      refuse('ALREADY_EXISTS', 'You are already a seller!');
    const isWaiting = documents
      .list('appSellerApplications', { where: [['userId', '==', uid]] })
      .some(({ data }) => data.status === ApplicationStatus.Submitted);
    if (isWaiting) refuse('ALREADY_EXISTS', 'You have already submitted seller application!');

    const validity = validateSellerCode(sellerCode);
    if (validity.type === 'invalid') refuse('INVALID_ARGUMENT', validity.msg, badRequest('sellerCode'));
    if (!isFree(documents, sellerCode, uid)) refuse('ALREADY_EXISTS', 'Sorry, this url is already taken');
    if (!socialAccounts.instagramUrl)
      refuse('INVALID_ARGUMENT', 'Instagram social url is required', badRequest('socialAccounts'));
    toStored(sellerAddress);
    documents.set(`appSellerApplications/${randomUUID()}`, {
      ...application,
      userId: uid,
      status: ApplicationStatus.Submitted,
      createdAt: Timestamp.now(),
    });
  },
};
