import AppStorage from '@/services/storage/AppStorage';

const KEY = 'live.kestrix.connectPhoneNumber.inProgress';

/** Stored while a user moves from the first account to the phone's: until the merge is done, neither is complete. */
export const connectPhoneInProgress = {
  begin: () => AppStorage.storeData(KEY, 'true'),
  end: () => AppStorage.removeData(KEY),
  read: async () => !!(await AppStorage.getData(KEY)),
};
