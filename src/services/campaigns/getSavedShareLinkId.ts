import { filter, firstValueFrom } from 'rxjs';
import { savedCampaignId$ } from './savedCampaignId$';

/** Resolves to the saved campaign link's id, or null, once the device's storage has been read. */
export const getSavedShareLinkId = () =>
  firstValueFrom(savedCampaignId$.pipe(filter((linkId) => linkId !== undefined)));
