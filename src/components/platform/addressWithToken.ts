import { config } from '@/services/environment';

/** Where the sellers' web dashboard takes over a sign-in of the app. */
const singleSignOnAddress = () => config.singleSignOnUrl || `${config.sellerDashboardUrl}/sso`;

/** The token goes to the dashboard's own sign-in page only, in the part of the address that no server logs. */
export const addressWithToken = (address: string, token: string | undefined) =>
  token && address.startsWith(singleSignOnAddress()) && !address.includes(token)
    ? `${address}#${token}`
    : address;
