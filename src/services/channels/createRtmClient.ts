import RtmClient, { RtmConnectionState } from 'agora-react-native-rtm';
import { DeviceEventEmitter } from 'react-native';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';

/** The messaging service's client on phones. Apart, as its package is loaded only in a build with a key. */
export const createRtmClient = async (appId: string) => {
  const client = new RtmClient();
  await client.createInstance(appId);
  let isTokenOver = false;
  // Not by the client's own listener: that one throws when an event brings nothing, as this does.
  DeviceEventEmitter.addListener('io.agora.rtm.TokenExpired', () => {
    isTokenOver = true;
    tokensEnd$.next();
  });
  client.addListener('ConnectionStateChanged', (state) => {
    if (!isTokenOver || state !== RtmConnectionState.CONNECTED) return;
    isTokenOver = false;
    // The app was back in touch before, and what was said until now has reached nobody here.
    messagesMissed$.next(undefined);
  });
  return client;
};
