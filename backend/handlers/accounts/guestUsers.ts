import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { errorMessage } from '@/domain/validators/errorMessage';
import { validateEmail } from '@/domain/validators/validateEmail';
import { newId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

/** Accounts for buying without a sign-up, marked by the claim `isGuest`. */
export const guestUserHandlers: Handlers = {
  userApiControllerCreateGuestUser: ({ params, market: { documents, accounts } }) => {
    const { firstName, lastName, email } = params.createGuestUserRequest;
    if (validateEmail(email).type === 'invalid')
      refuse('INVALID_ARGUMENT', errorMessage.email, badRequest('email'));
    const { uid } = accounts.put({ uid: newId(28), claims: { isGuest: true } });
    documents.set(`profiles/${uid}`, { firstName, lastName, userType: 'guest', createdAt: Timestamp.now() });
    documents.set(`privateProfiles/${uid}`, { firstName, lastName, email, extraAddresses: [] });
    documents.set(`readonlyProfiles/${uid}`, { userGroupIds: ['GENERAL_USER_GROUP_ID'] });
    return { token: accounts.customToken(uid) };
  },

  userApiControllerGetPhone: ({ params, me, market: { documents } }) => {
    requireUser(me);
    const holders = documents.list('privateProfiles', { where: [['phoneNumber', '==', params.phone]] });
    return { exist: holders.length > 0 };
  },
};
