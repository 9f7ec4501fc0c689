import { isPatreonRedirect } from './patreonReturnAddress';
import { signInReturnPage } from './signInReturnAddress';

/** Whether a URL is a provider's redirect to the web site, which a phone may open in the app like the site's links. */
export const isSignInRedirect = (url: string) => url.startsWith(signInReturnPage()) || isPatreonRedirect(url);
