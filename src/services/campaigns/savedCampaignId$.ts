import AppStorage, { Key } from '@/services/storage/AppStorage';

/** The id of the campaign link that brought the user here, until it has been executed for a signed-up user. */
export const savedCampaignId$ = AppStorage.behaviorSubject$<string>(Key.CampaignPersistent);
