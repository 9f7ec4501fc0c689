import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { filter, fromEvent, map, NEVER, Observable } from 'rxjs';
import { isWeb } from '@/services/environment';
import { Key } from '@/services/storage/AppStorage';
import { shareLocalConnection } from './connection';
import type { TokenStorage } from './localAuth';
import { createLocalCloud } from './localCloud';
import { webSocketTransport } from './webSocketTransport';

const deviceTokenStorage: TokenStorage = {
  read: () => AsyncStorage.getItem(Key.LocalBackendUser),
  write: (text) =>
    text === null
      ? AsyncStorage.removeItem(Key.LocalBackendUser)
      : AsyncStorage.setItem(Key.LocalBackendUser, text),
  changes$: isWeb
    ? fromEvent<StorageEvent>(window, 'storage').pipe(
        // The key is null if the whole storage was cleared.
        filter(({ key }) => key === Key.LocalBackendUser || key === null),
        map(({ newValue }) => newValue),
      )
    : NEVER,
};

const isVisible$ = new Observable<boolean>((subscriber) => {
  const emit = () => subscriber.next(AppState.currentState !== 'background');
  emit();
  const listener = AppState.addEventListener('change', emit);
  return () => listener.remove();
});

export const openLocalCloud = (backendUrl: string) => {
  const transport = webSocketTransport(`${backendUrl.replace(/^http/, 'ws')}/live`);
  const cloud = createLocalCloud(transport, {
    tokenStorage: deviceTokenStorage,
    filesUrl: `${backendUrl}/files`,
    isVisible$,
  });
  shareLocalConnection(cloud.connection);
  return cloud;
};
