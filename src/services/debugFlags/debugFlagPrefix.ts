/** Storage keys with this prefix are kept on sign-out. */
export const DEBUG_FLAG_PREFIX = 'debug.flags.';
