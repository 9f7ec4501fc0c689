import { config } from '@/services/environment';

/** The page of the sellers' web dashboard that takes over a sign-in from the app. */
const singleSignOnUrl = () => config.singleSignOnUrl || `${config.sellerDashboardUrl}/sso`;

/** Also checks what follows `page` in the URL: another host's name may begin with the same characters. */
const isSingleSignOn = (url: string) => {
  const page = singleSignOnUrl().replace(/\/$/, '');
  return url.startsWith(page) && /^(?:[/?#]|$)/.test(url.slice(page.length));
};

/** Adds the token only for the dashboard's own sign-in page, and in the URL's fragment, which no server logs. */
export const urlWithToken = (url: string, token: string | undefined) =>
  token && isSingleSignOn(url) && !url.includes(token) ? `${url}#${token}` : url;
