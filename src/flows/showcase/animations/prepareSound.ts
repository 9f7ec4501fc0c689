import { Asset } from 'expo-asset';
import { isWeb } from '@/services/environment';

const sounds = { ding: require('@assets/shows/celebrations/ding.wav') };

/** Resolves to the file or URL from which the video engine plays the sound. */
export const prepareSound = async (name: keyof typeof sounds) => {
  const sound = Asset.fromModule(sounds[name]);
  if (!isWeb) await sound.downloadAsync();
  return sound.localUri ?? sound.uri;
};
