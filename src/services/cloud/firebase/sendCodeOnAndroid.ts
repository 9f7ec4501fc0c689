import * as auth from '@react-native-firebase/auth';
import { NEVER } from 'rxjs';
import { stillness$ } from '@/services/async/stillness$';
import { kVerifiedSmsCode, recognisedCode$ } from '@/services/signIn/recognisedCode$';
import { authError } from '@/wire/cloudError';

interface SentCode {
  isUsed?: boolean;
  confirm: (typed: string) => ReturnType<typeof auth.signInWithCredential>;
}

/** In ms. The SDK may wait this long for a message, and meanwhile ignores other requests for the same number. */
const LONGEST_WAIT = 2 * 60_000;
const waiting = new Map<string, { since: number; sent: SentCode }>();
let lastNumber = '';
let lastSent: SentCode | undefined;

/**
 * Android may read the message automatically, or verify the number without one. `signInWithPhoneNumber` would then sign
 * in while the page still asks for the code, and use it up. Here the page gets the code, as if it had been typed.
 */
export const sendCodeOnAndroid = async (
  authService: ReturnType<typeof auth.getAuth>,
  phoneNumber: string,
) => {
  recognisedCode$.next('');
  // The package can resend a message only to the last number. For an earlier number, the user needs the code that was
  // already sent.
  const earlier = waiting.get(phoneNumber);
  if (earlier && phoneNumber !== lastNumber && Date.now() - earlier.since < LONGEST_WAIT) {
    // That code was already used to sign in, before a log-out.
    if (earlier.sent.isUsed) throw authError('too-many-requests', 'No message can be sent yet');
    lastSent = earlier.sent;
    return earlier.sent;
  }
  lastNumber = phoneNumber;

  let messageId: string | null = null;
  const sent: SentCode = {
    confirm: async (typed) => {
      // If Android verified the number without a code, the SDK holds the credential. React Native Firebase uses it,
      // once, if the verification id is null.
      const id = typed === kVerifiedSmsCode ? null : messageId;
      const proof = auth.PhoneAuthProvider.credential(id, typed);
      const credential = await auth.signInWithCredential(authService, proof);
      sent.isUsed = true;
      return credential;
    },
  };
  lastSent = sent;
  await new Promise<void>((resolve, reject) => {
    // The SDK never responds if the user leaves the app during the request.
    const timeout = stillness$(NEVER, 1).subscribe(() =>
      reject(authError('network-request-failed', 'No answer')),
    );
    // `true` forces a new message: without it, the SDK ignores a second request for the number within a minute.
    auth
      .verifyPhoneNumber(authService, phoneNumber, true)
      .on('state_changed', ({ state, verificationId, code, error }) => {
        timeout.unsubscribe();
        if (state === 'sent') waiting.set(phoneNumber, { since: Date.now(), sent });
        else if (waiting.get(phoneNumber)?.sent === sent) waiting.delete(phoneNumber);
        if (state === 'error') return reject(error);
        if (state !== 'verified' || code) messageId = verificationId;
        resolve();
        // Runs after the caller has got `sent`. A code for an earlier request is dropped, as its page is gone.
        if (state === 'verified')
          setTimeout(() => lastSent === sent && recognisedCode$.next(code ?? kVerifiedSmsCode));
      });
  });
  return sent;
};
