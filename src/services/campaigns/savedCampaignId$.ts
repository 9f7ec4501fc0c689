import AppStorage, { Key } from '@/services/storage/AppStorage';

/** The link that brought this device's user here, until it has done its work for somebody with a profile. */
export const savedCampaignId$ = AppStorage.behaviorSubject$<string>(Key.CampaignPersistent);
