import type { getPermissionsStatus as getOnPhone } from './getPermissionsStatus';

/** Browsers get no push messages: there is nothing to ask for. */
export const getPermissionsStatus: typeof getOnPhone = async () => 'granted';
