import { savedCampaignId$ } from './savedCampaignId$';

/** Clears the saved campaign link after its execution, unless another link has replaced it meanwhile. */
export const forgetCampaignId = (linkId: string) => {
  if (savedCampaignId$.value === linkId) savedCampaignId$.next(null);
};
