import { updateStore } from '@backend/handlers/stores/updateStore';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import { errorMessage } from '@/domain/validators/errorMessage';
import { validateEmail } from '@/domain/validators/validateEmail';
import { type Fields, Timestamp } from '@/wire/values';
import { acceptUsername } from './usernames';

const acceptEmail = (email: string) => {
  if (validateEmail(email).type === 'invalid')
    refuse('INVALID_ARGUMENT', errorMessage.email, badRequest('email'));
  return email;
};

const trimmed = (given: object): Fields =>
  Object.fromEntries(
    Object.entries(given).map(([field, value]) => [field, typeof value === 'string' ? value.trim() : value]),
  );

/** The last name is stored in both profiles, the email address only in the private one. */
const writeProfile = (documents: Documents, uid: string, { email, ...fields }: Fields) => {
  const { username, lastName } = fields;
  if (typeof username === 'string') acceptUsername(documents, username, uid);
  if (typeof email === 'string') acceptEmail(email);
  documents.set(`profiles/${uid}`, fields, { merge: true });
  const hidden = { ...(email !== undefined && { email }), ...(lastName !== undefined && { lastName }) };
  if (Object.keys(hidden).length) documents.set(`privateProfiles/${uid}`, hidden, { merge: true });
  // Also copies the new profile into the seller's announced shows.
  if (documents.has(`stores/${uid}`)) updateStore(documents, uid, {});
};

export const accountHandlers: Handlers = {
  userApiControllerCreateUserV2: ({ params, me, market: { documents, accounts } }) => {
    const { userId, createUserParamsV2 } = params;
    const { uid, phoneNumber, claims } = requireUser(me, userId);
    if (documents.has(`profiles/${uid}`)) refuse('ALREADY_EXISTS', 'You have a profile already.');
    const { username, firstName, lastName, email } = trimmed(createUserParamsV2);
    writeProfile(documents, uid, {
      username: username || `kvruser_${uid.slice(0, 8)}`,
      firstName,
      lastName,
      email,
      userType: 'normal',
      createdAt: Timestamp.now(),
    });
    // Users can buy and follow sellers before they finish signing up: keep what they have.
    const { extraAddresses = [], watchPasscodeCount = 0 } = documents.get(`privateProfiles/${uid}`) ?? {};
    documents.set(
      `privateProfiles/${uid}`,
      { phoneNumber, extraAddresses, watchPasscodeCount },
      { merge: true },
    );
    const userGroupIds = getUserGroupIds(documents.get(`readonlyProfiles/${uid}`) ?? {});
    documents.set(`readonlyProfiles/${uid}`, { userGroupIds }, { merge: true });
    const stats = documents.get(`userStats/${uid}`);
    documents.set(`userStats/${uid}`, { followerCount: 0, followingCount: 0, referralCount: 0, ...stats });
    accounts.put({ uid, claims: { ...claims, roles: ['user'] } });
  },

  userApiControllerUpdateUserV2: ({ params, me, market: { documents } }) => {
    const { userId, updateUserParamsV2 } = params;
    const { uid } = requireUser(me, userId);
    if (!documents.has(`profiles/${uid}`)) refuse('NOT_FOUND', 'This user has no profile yet.');
    const { updateMask, ...given } = updateUserParamsV2;
    const fields = trimmed(given);
    const changes = updateMask.map((field) => [field, fields[field] ?? null]);
    writeProfile(documents, uid, Object.fromEntries(changes));
  },
};
