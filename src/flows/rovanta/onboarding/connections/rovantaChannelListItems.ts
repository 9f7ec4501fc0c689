/*
 * Turns the available channels into checklist rows for a Facebook page, an Instagram account and
 * the link between the two, and derives from the same rows whether the seller may go on. The hook
 * feeds in the configured links and the public config, while the plain check passes the default
 * links and no config, so it can also run outside a component.
 */
import { AvailableChannelTypeEnum, Platform } from '@/api/enums/postLinks';
import type { AvailableChannel } from '@/api/models/postLinks';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { kDefaultRovantaUrls, type RovantaUrls, useRovantaUrls } from './rovantaUrls';

export interface RovantaChannelListItem {
  platform: Platform;
  title: string;
  helpLink?: string;
  checked: boolean;
}

/**
 * While one of these is true, its row stays unchecked even if the matching channel is available.
 */
const simulateNoPage = safeMarkDevFlag(false);
const simulateNoAccount = safeMarkDevFlag(false);
const simulateNoLink = safeMarkDevFlag(false);

/** The checklist of what a seller must set up with Meta. The available channels show what is done. */
export const getRovantaChannelListItems = (
  channels: AvailableChannel[],
  urls: RovantaUrls,
  publicConfig?: Pick<PublicConfig, 'rovanta'> | null,
): RovantaChannelListItem[] => {
  const has = (wanted: AvailableChannelTypeEnum) => channels.some(({ type }) => type === wanted);
  const hasPage = has(AvailableChannelTypeEnum.FbPage) && !simulateNoPage;
  const hasAccount = has(AvailableChannelTypeEnum.IgAccount) && !simulateNoAccount;
  // Only accounts that are linked to a page are available.
  const isLinked = has(AvailableChannelTypeEnum.IgAccount) && !simulateNoLink;
  // With just an FbPage channel, the first row is checked and the other two are not. One IgAccount
  // channel checks both Instagram rows at once.
  const items: RovantaChannelListItem[] = [
    {
      platform: Platform.Fb,
      title: hasPage ? 'Facebook Business Page Created' : 'Facebook Business Page',
      helpLink: urls.facebookBusinessPageHelpUrl,
      checked: hasPage,
    },
    {
      platform: Platform.Ig,
      title: 'Instagram - Creator or Business Account',
      helpLink: urls.instagramProfessionalAccountHelpUrl,
      checked: hasAccount,
    },
    {
      platform: Platform.Ig,
      title: isLinked ? 'Facebook Business Page ⇌ Instagram Account Connected' : 'Link Meta Accounts',
      helpLink: urls.instagramConnectFacebookBusinessPageHelpUrl ?? urls.facebookBusinessManagerUrl,
      checked: isLinked,
    },
  ];
  // This row is never checked, so `every` in arePrerequisitesMet could not return true if that
  // function passed a config which enables the row.
  if (publicConfig?.rovanta?.instagram_dm_check_enabled)
    items.push({
      platform: Platform.Ig,
      title: 'Enable Direct Messages',
      helpLink: urls.instagramEnableDMsHelpUrl,
      checked: false,
    });
  // A checked row is copied without its link, as there is nothing left to set up for it.
  return items.map((item) => (item.checked ? { ...item, helpLink: undefined } : item));
};

/** Doesn't include the row about direct messages, which can't be checked from here. */
export const arePrerequisitesMet = (channels: AvailableChannel[]) =>
  getRovantaChannelListItems(channels, kDefaultRovantaUrls).every(({ checked }) => checked);

export const useRovantaChannelListItems = (channels: AvailableChannel[]) =>
  getRovantaChannelListItems(channels, useRovantaUrls(), usePublicConfig());
