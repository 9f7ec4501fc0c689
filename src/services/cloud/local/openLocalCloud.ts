import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { Observable } from 'rxjs';
import { Key } from '@/services/storage/AppStorage';
import { shareLocalConnection } from './connection';
import type { KeptText } from './localAuth';
import { createLocalCloud } from './localCloud';
import { webSocketTransport } from './webSocketTransport';

const keptOnDevice: KeptText = {
  read: () => AsyncStorage.getItem(Key.LocalBackendUser),
  write: (text) =>
    text === null
      ? AsyncStorage.removeItem(Key.LocalBackendUser)
      : AsyncStorage.setItem(Key.LocalBackendUser, text),
};

const isVisible$ = new Observable<boolean>((subscriber) => {
  const tell = () => subscriber.next(AppState.currentState !== 'background');
  tell();
  const listener = AppState.addEventListener('change', tell);
  return () => listener.remove();
});

export const openLocalCloud = (backendUrl: string) => {
  const transport = webSocketTransport(`${backendUrl.replace(/^http/, 'ws')}/live`);
  const cloud = createLocalCloud(transport, {
    kept: keptOnDevice,
    filesUrl: `${backendUrl}/files`,
    isVisible$,
  });
  shareLocalConnection(cloud.connection);
  return cloud;
};
