import { UNREACHABLE } from '@/api/errors';
import { authError, CloudError } from '@/wire/cloudError';

// The SDKs tell programmers what went wrong, and screens show the message to whoever uses them.

const WENT_WRONG = 'Something went wrong. Please try again.';
const CODE_EXPIRED = 'The code has expired. Please ask for a new one.';

const signInWords: Record<string, string> = {
  'network-request-failed': UNREACHABLE,
  // What browsers say when the captcha's script did not arrive.
  'internal-error': UNREACHABLE,
  'invalid-phone-number': 'This is no phone number.',
  'too-many-requests': 'Too many tries. Please wait a while and try again.',
  // Screens know it by the code within the message.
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
  const words = signInWords[reason];
  throw words ? new CloudError(`auth/${reason}`, words) : authError(reason, WENT_WRONG);
};

export const explainFunctionFailure = ({ code, message }: { code: string; message: string }): never => {
  // Phones leave out "functions/". Browsers add the answer's status, as in "invalid passcode [400]"; 0 means none came.
  const reason = code.replace('functions/', '');
  const [, said = message, status] = /^(.*) \[(\d+)\]$/s.exec(message) ?? [];
  const isLost = status === '0' || reason === 'unavailable' || reason === 'deadline-exceeded';
  // For want of words they repeat the code: "internal", "INTERNAL" or "DEADLINE EXCEEDED".
  const isWordless = said.toLowerCase().replace(/[ _]/g, '-') === reason;
  throw new CloudError(`functions/${reason}`, isLost ? UNREACHABLE : isWordless ? WENT_WRONG : said);
};
