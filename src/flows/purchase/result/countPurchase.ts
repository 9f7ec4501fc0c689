import { Platform } from 'react-native';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import AppStorage, { Key } from '@/services/storage/AppStorage';

/** Successful purchases on this device. */
const count$ = AppStorage.behaviorSubject$<number>(Key.LocalPurchasedSuccessCount);

const askForReview = async () => (await import('expo-store-review')).requestReview();

/** Counts a purchase; the second one, and every fifth after it, asks for a review in the app store. */
export const countPurchase = () => {
  if (Platform.OS === 'web') return;
  const count = (count$.value ?? 0) + 1;
  if ((count - 2) % 5 === 0) askForReview().catch(onErrorIgnore);
  count$.next(count);
};
