import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const LENGTH = 32;

/** "salt.digest": all that is kept of a password. */
export const digestPassword = (password: string, salt = randomBytes(16)) =>
  `${salt.toString('base64url')}.${scryptSync(password, salt, LENGTH).toString('base64url')}`;

export const isPassword = (password: string, stored: string) => {
  const [salt = ''] = stored.split('.');
  const digest = digestPassword(password, Buffer.from(salt, 'base64url'));
  return timingSafeEqual(Buffer.from(digest), Buffer.from(stored));
};
