/*
 * Supplies the help links of the setup and the address of the setup page in the seller dashboard.
 * Links from the public config are spread over the defaults, so a key that is absent there keeps
 * its default.
 */
import { config } from '@/services/environment';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';

export interface RovantaUrls {
  facebookBusinessPageHelpUrl: string;
  instagramProfessionalAccountHelpUrl: string;
  instagramEnableDMsHelpUrl: string;
  facebookBusinessManagerUrl: string;
  missingAccountsHelpUrl: string;
  /**
   * Has no default. The checklist falls back to facebookBusinessManagerUrl without it.
   */
  instagramConnectFacebookBusinessPageHelpUrl?: string;
}

export const kDefaultRovantaUrls: RovantaUrls = {
  facebookBusinessPageHelpUrl: 'https://www.facebook.com/pages/?category=your_pages&ref=bookmarks',
  instagramProfessionalAccountHelpUrl: 'https://www.instagram.com/accounts/convert_to_professional_account/',
  instagramEnableDMsHelpUrl: 'https://www.instagram.com/accounts/messages_and_story_replies/',
  facebookBusinessManagerUrl: 'https://business.facebook.com',
  missingAccountsHelpUrl: '',
};

/** The setup's help links. The public config may replace each of them. */
export const useRovantaUrls = (): RovantaUrls => ({
  ...kDefaultRovantaUrls,
  ...usePublicConfig()?.rovanta?.urls,
});

export const getRovantaSellerDashboardSetupUrl = () => {
  // Setting the pathname replaces the whole path of the configured URL, so /home becomes /rovanta.
  const url = new URL(config.sellerDashboardUrl);
  url.pathname = '/rovanta';
  return url.href;
};
