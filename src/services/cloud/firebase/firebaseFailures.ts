import { UNREACHABLE } from '@/api/errors';
import { authError, CloudError } from '@/wire/cloudError';

// Screens show a failure's message to the user, but the SDKs write theirs for programmers: these replace them.

const WENT_WRONG = 'Something went wrong. Please try again.';
const CODE_EXPIRED = 'The code has expired. Please ask for a new one.';

const signInMessages: Record<string, string> = {
  'network-request-failed': UNREACHABLE,
  // Browsers report this when the captcha's script couldn't be loaded.
  'internal-error': UNREACHABLE,
  'invalid-phone-number': 'This is no phone number.',
  'too-many-requests': 'Too many tries. Please wait a while and try again.',
  // Screens recognise this failure by the code in its message.
  'invalid-verification-code': 'This code is wrong. (auth/invalid-verification-code)',
  'code-expired': CODE_EXPIRED,
  'session-expired': CODE_EXPIRED,
  'account-exists-with-different-credential':
    'You have an account with this e-mail address. Please sign in as you did before.',
  'user-disabled': 'This account is closed.',
  'user-token-expired': 'Please sign in again.',
};

export const explainSignInFailure = (failure: unknown): never => {
  const { code } = failure as { code?: unknown };
  const [, reason] = /^auth\/(.+)$/.exec(String(code)) ?? [];
  if (!reason) throw failure;
  const message = signInMessages[reason];
  throw message ? new CloudError(`auth/${reason}`, message) : authError(reason, WENT_WRONG);
};

export const explainFunctionFailure = ({ code, message }: { code: string; message: string }): never => {
  // The phone app's SDK leaves out "functions/". Browsers add the HTTP status, as in "invalid passcode [400]"; 0 means
  // no response.
  const reason = code.replace('functions/', '');
  const [, said = message, status] = /^(.*) \[(\d+)\]$/s.exec(message) ?? [];
  const isLost = status === '0' || reason === 'unavailable' || reason === 'deadline-exceeded';
  // Without a message the SDKs repeat the code: "internal", "INTERNAL" or "DEADLINE EXCEEDED".
  const isWordless = said.toLowerCase().replace(/[ _]/g, '-') === reason;
  throw new CloudError(`functions/${reason}`, isLost ? UNREACHABLE : isWordless ? WENT_WRONG : said);
};
