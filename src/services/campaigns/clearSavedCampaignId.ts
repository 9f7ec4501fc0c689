import { savedCampaignId$ } from './savedCampaignId$';

export const clearSavedCampaignId = () => savedCampaignId$.next(null);
