/** Entries of the device's storage that begin like this outlive a logout. */
export const DEBUG_FLAG_PREFIX = 'debug.flags.';
