import { filter, firstValueFrom } from 'rxjs';
import { savedCampaignId$ } from './savedCampaignId$';

/** Null without a link; waits until the device's storage has been read. */
export const getSavedShareLinkId = () =>
  firstValueFrom(savedCampaignId$.pipe(filter((linkId) => linkId !== undefined)));
