import type { AccountStore } from '@backend/hub/accountStore';
import { refuse } from '@backend/rest/refusal';

/** No text message leaves this machine: the terminal shows the code, and tests ask for it. */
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
