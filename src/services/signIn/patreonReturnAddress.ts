import { config, isWeb, localBackendUrl } from '@/services/environment';
import { signInReturnAddress } from './signInReturnAddress';

const PATH = '/_oauth/patreon';

export const isPatreonAnswer = (url: string) => url.includes(PATH);

const addressOnPhone = () => (localBackendUrl ? signInReturnAddress() : config.url + PATH);

/** Where Patreon's login leads back to. Patreon knows this address, and the backend has to name it too. */
export const patreonReturnAddress = () => (isWeb ? location.origin + PATH : addressOnPhone());
