import { config, isWeb, localBackendUrl } from '@/services/environment';
import { signInReturnAddress } from './signInReturnAddress';

const PATH = '/_oauth/patreon';

export const isPatreonRedirect = (url: string) => url.includes(PATH);

const addressOnPhone = () => (localBackendUrl ? signInReturnAddress() : config.url + PATH);

/** The URL to which Patreon's login redirects. It is registered there, and the backend has to send the same one. */
export const patreonReturnAddress = () => (isWeb ? location.origin + PATH : addressOnPhone());
