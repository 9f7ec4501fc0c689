import AppStorage from '@/services/storage/AppStorage';

const KEY = 'live.kestrix.connectPhoneNumber.inProgress';

/**
 * A stored flag, set from the SMS step until the user's account is merged into the phone's account. Until then, neither
 * account is complete.
 */
export const connectPhoneInProgress = {
  begin: () => AppStorage.storeData(KEY, 'true'),
  end: () => AppStorage.removeData(KEY),
  read: async () => !!(await AppStorage.getData(KEY)),
};
