import * as auth from '@react-native-firebase/auth';
import { NEVER } from 'rxjs';
import { stillness$ } from '@/services/async/stillness$';
import { kVerifiedSmsCode, recognisedCode$ } from '@/services/signIn/recognisedCode$';
import { authError } from '@/wire/cloudError';

interface SentCode {
  isUsed?: boolean;
  confirm: (typed: string) => ReturnType<typeof auth.signInWithCredential>;
}

/** So long the SDK may wait for a message, and answers no other call for its number. */
const LONGEST_WAIT = 2 * 60_000;
const waiting = new Map<string, { since: number; sent: SentCode }>();
let lastNumber = '';
let lastSent: SentCode | undefined;

/**
 * Android may read the message by itself, or know the number and send none. `signInWithPhoneNumber` would then sign in
 * behind the page that asks for the code, and use the code up: here the page gets it, as if it had been typed.
 */
export const sendCodeOnAndroid = async (
  authService: ReturnType<typeof auth.getAuth>,
  phoneNumber: string,
) => {
  recognisedCode$.next('');
  // The package can have a message sent anew only for the last number. The one on its way still counts.
  const earlier = waiting.get(phoneNumber);
  if (earlier && phoneNumber !== lastNumber && Date.now() - earlier.since < LONGEST_WAIT) {
    // As after two sign-ins with a log-out between them.
    if (earlier.sent.isUsed) throw authError('too-many-requests', 'No message can be sent yet');
    lastSent = earlier.sent;
    return earlier.sent;
  }
  lastNumber = phoneNumber;

  let messageId: string | null = null;
  const sent: SentCode = {
    confirm: async (typed) => {
      // Without a code the SDK has a proof of its own, which the package takes once, where no id is given.
      const id = typed === kVerifiedSmsCode ? null : messageId;
      const proof = auth.PhoneAuthProvider.credential(id, typed);
      const credential = await auth.signInWithCredential(authService, proof);
      sent.isUsed = true;
      return credential;
    },
  };
  lastSent = sent;
  await new Promise<void>((resolve, reject) => {
    // The SDK forgets whoever leaves the app before it has answered.
    const patience = stillness$(NEVER, 1).subscribe(() =>
      reject(authError('network-request-failed', 'No answer')),
    );
    // `true` has a message sent anew: without it the SDK doesn't answer whoever asks twice within a minute.
    auth
      .verifyPhoneNumber(authService, phoneNumber, true)
      .on('state_changed', ({ state, verificationId, code, error }) => {
        patience.unsubscribe();
        if (state === 'sent') waiting.set(phoneNumber, { since: Date.now(), sent });
        else if (waiting.get(phoneNumber)?.sent === sent) waiting.delete(phoneNumber);
        if (state === 'error') return reject(error);
        if (state !== 'verified' || code) messageId = verificationId;
        resolve();
        // Not before whoever has asked for the code knows of this answer; an earlier one fits no page any more.
        if (state === 'verified')
          setTimeout(() => lastSent === sent && recognisedCode$.next(code ?? kVerifiedSmsCode));
      });
  });
  return sent;
};
