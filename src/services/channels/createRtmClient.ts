import RtmClient, { RtmConnectionState } from 'agora-react-native-rtm';
import { DeviceEventEmitter } from 'react-native';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';

/**
 * The messaging service's client in the phone app, in a file of its own: its package is loaded only in a build with a
 * key.
 */
export const createRtmClient = async (appId: string) => {
  const client = new RtmClient();
  await client.createInstance(appId);
  let isTokenOver = false;
  // Not with `client.addListener`, which throws for events without data, like this one.
  DeviceEventEmitter.addListener('io.agora.rtm.TokenExpired', () => {
    isTokenOver = true;
    tokensEnd$.next();
  });
  client.addListener('ConnectionStateChanged', (state) => {
    if (!isTokenOver || state !== RtmConnectionState.CONNECTED) return;
    isTokenOver = false;
    // The app itself has been online again for a while, but it has missed all messages until now.
    messagesMissed$.next(undefined);
  });
  return client;
};
