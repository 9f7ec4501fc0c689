import AppStorage from '@/services/storage/AppStorage';

const KEY = 'live.kestrix.connectPhoneNumber.inProgress';

/** Set while somebody changes from the first account to that of the phone: halfway, neither is whole. */
export const connectPhoneInProgress = {
  begin: () => AppStorage.storeData(KEY, 'true'),
  end: () => AppStorage.removeData(KEY),
  read: async () => !!(await AppStorage.getData(KEY)),
};
