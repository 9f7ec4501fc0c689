import { randomInt } from 'node:crypto';
import { authError } from '@/wire/cloudError';

const LIFETIME = 5 * 60_000;
const TRIES = 5;

/** People write one number in many ways; it is one account all the same. */
export const plainNumber = (phoneNumber: string) => phoneNumber.replace(/[^+\d]/g, '');

/** One-time codes. No text message leaves this machine: whoever runs the server reads the code here. */
export const createSmsCodes = () => {
  const codes = new Map<string, { code: string; expiresAt: number; triesLeft: number }>();
  const find = (phoneNumber: string) => {
    const sent = codes.get(plainNumber(phoneNumber));
    return sent && sent.expiresAt > Date.now() ? sent : undefined;
  };
  return {
    /** Makes the code that was sent before useless. */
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
