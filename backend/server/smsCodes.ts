import type { AccountStore } from '@backend/hub/accountStore';
import { refuse } from '@backend/rest/refusal';

/** Logs each code, as no text message is really sent. The returned function looks a code up for tests. */
export const showSmsCodes = (accounts: AccountStore) => {
  const { sendSmsCode } = accounts;
  accounts.sendSmsCode = (phoneNumber) => {
    sendSmsCode(phoneNumber);
    console.log(`The code for ${phoneNumber} is ${accounts.lastSmsCode(phoneNumber)}`);
  };
  return (phoneNumber: string) => {
    const code = accounts.lastSmsCode(phoneNumber);
    return code ? Response.json({ code }) : refuse('NOT_FOUND', `No code was sent to ${phoneNumber}`);
  };
};
