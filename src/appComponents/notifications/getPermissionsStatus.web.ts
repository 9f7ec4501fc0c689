import type { getPermissionsStatus as getOnPhone } from './getPermissionsStatus';

/** Browsers get no push messages, so there is no permission to ask for. */
export const getPermissionsStatus: typeof getOnPhone = async () => 'granted';
