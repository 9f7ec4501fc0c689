import { onLogout } from '@/services/session/onLogout';
import AppStorage, { Key } from '@/services/storage/AppStorage';

/** The link that brought this device's user here, until it has been reported for an account. */
export const savedCampaignId$ = AppStorage.behaviorSubject$<string>(Key.CampaignPersistent);

onLogout(() => savedCampaignId$.next(null));
