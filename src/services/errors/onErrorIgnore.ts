import { makeDebug } from '@/services/debug';

const debug = makeDebug('ignored-errors');

/** Ends an action whose failure must not disturb the user. */
export const onErrorIgnore = (failure: unknown) => debug.warn('%s', failure);
