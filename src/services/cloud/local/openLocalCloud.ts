import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { Observable } from 'rxjs';
import { shareLocalConnection } from './connection';
import type { KeptText } from './localAuth';
import { createLocalCloud } from './localCloud';
import { webSocketLink } from './webSocketLink';

const KEY = 'local-backend-user';
const keptOnDevice: KeptText = {
  read: () => AsyncStorage.getItem(KEY),
  write: (text) => (text === null ? AsyncStorage.removeItem(KEY) : AsyncStorage.setItem(KEY, text)),
};

const isVisible$ = new Observable<boolean>((subscriber) => {
  const tell = () => subscriber.next(AppState.currentState !== 'background');
  tell();
  const listener = AppState.addEventListener('change', tell);
  return () => listener.remove();
});

export const openLocalCloud = (backendUrl: string) => {
  const link = webSocketLink(`${backendUrl.replace(/^http/, 'ws')}/live`);
  const cloud = createLocalCloud(link, { kept: keptOnDevice, filesUrl: `${backendUrl}/files`, isVisible$ });
  shareLocalConnection(cloud.connection);
  return cloud;
};
