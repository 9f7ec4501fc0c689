import { savedCampaignId$ } from './savedCampaignId$';

/** Once a link has done its work. One that has come meanwhile stays. */
export const forgetCampaignId = (linkId: string) => {
  if (savedCampaignId$.value === linkId) savedCampaignId$.next(null);
};
