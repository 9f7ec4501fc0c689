import RtmClient from 'agora-react-native-rtm';
import { DeviceEventEmitter } from 'react-native';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';

/** The messaging service's client on phones. Apart, as its package is loaded only in a build with a key. */
export const createRtmClient = async (appId: string) => {
  const client = new RtmClient();
  await client.createInstance(appId);
  // Not by the client's own listener: that one throws when an event brings nothing, as this does.
  DeviceEventEmitter.addListener('io.agora.rtm.TokenExpired', () => tokensEnd$.next());
  return client;
};
