import { isPatreonAnswer } from './patreonReturnAddress';
import { signInReturnPage } from './signInReturnAddress';

/** A provider's way back over the web site, which a phone may open in the app itself as it does the site's links. */
export const isSignInAnswer = (url: string) => url.startsWith(signInReturnPage()) || isPatreonAnswer(url);
