import AsyncStorage from '@react-native-async-storage/async-storage';
import { shareLocalConnection } from './connection';
import type { KeptText } from './localAuth';
import { createLocalCloud } from './localCloud';
import { webSocketLink } from './webSocketLink';

const KEY = 'local-backend-user';
const keptOnDevice: KeptText = {
  read: () => AsyncStorage.getItem(KEY),
  write: (text) => (text === null ? AsyncStorage.removeItem(KEY) : AsyncStorage.setItem(KEY, text)),
};

export const openLocalCloud = (backendUrl: string) => {
  const link = webSocketLink(`${backendUrl.replace(/^http/, 'ws')}/live`);
  const cloud = createLocalCloud(link, { kept: keptOnDevice, filesUrl: `${backendUrl}/files` });
  shareLocalConnection(cloud.connection);
  return cloud;
};
