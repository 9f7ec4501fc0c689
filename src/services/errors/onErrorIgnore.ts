import { makeDebug } from '@/services/debug';

const debug = makeDebug('ignored-errors');

/** Ignores a failure that must not disturb the user, except for the debug log. */
export const onErrorIgnore = (failure: unknown): undefined => void debug.warn('%s', failure);
