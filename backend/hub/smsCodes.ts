import { randomInt } from 'node:crypto';
import { authError } from '@/wire/cloudError';

const LIFETIME = 5 * 60_000;
const TRIES = 5;

/** Removes spaces and punctuation, so that a phone number belongs to one account however it is typed. */
export const plainNumber = (phoneNumber: string) => phoneNumber.replace(/[^+\d]/g, '');

/** One-time codes. No text message is really sent: whoever runs the backend looks the code up. */
export const createSmsCodes = () => {
  const codes = new Map<string, { code: string; expiresAt: number; triesLeft: number }>();
  const find = (phoneNumber: string) => {
    const sent = codes.get(plainNumber(phoneNumber));
    return sent && sent.expiresAt > Date.now() ? sent : undefined;
  };
  return {
    /** Creates a new code, which replaces the one before. */
    send: (typed: string) => {
      const phoneNumber = plainNumber(typed);
      if (!/^\+\d{8,15}$/.test(phoneNumber))
        throw authError('invalid-phone-number', 'This is no phone number.');
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      codes.set(phoneNumber, { code, expiresAt: Date.now() + LIFETIME, triesLeft: TRIES });
    },
    last: (phoneNumber: string) => find(phoneNumber)?.code,
    use: (phoneNumber: string, code: string) => {
      const sent = find(phoneNumber);
      if (!sent) throw authError('code-expired', 'The code has expired. Please ask for a new one.');
      if (sent.triesLeft-- <= 0)
        throw authError('too-many-requests', 'Too many wrong codes. Please ask for a new one.');
      if (sent.code !== code) throw authError('invalid-verification-code', 'This code is wrong.');
      codes.delete(plainNumber(phoneNumber));
    },
  };
};
