import { config } from '@/services/environment';

/** The page of the sellers' web dashboard that takes over a sign-in from the app. */
const singleSignOnUrl = () => config.singleSignOnUrl || `${config.sellerDashboardUrl}/sso`;

/** Adds the token only for the dashboard's own sign-in page, and in the URL's fragment, which no server logs. */
export const urlWithToken = (url: string, token: string | undefined) =>
  token && url.startsWith(singleSignOnUrl()) && !url.includes(token) ? `${url}#${token}` : url;
