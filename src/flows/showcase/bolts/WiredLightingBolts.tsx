import { Image } from 'expo-image';
import { useEffect } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useTurnOffLikingBolt } from '@/flows/showcase/switches/showSwitches';
import { isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { LiveStreamLightingBolt } from './LiveStreamLightingBolt';
import { TolvLikeAnimationView } from './TolvLikeAnimationView';
import { useLightingBoltSignal } from './useLightingBoltSignal';

/** Draws the bolts that viewers send in a live show. */
export const WiredLightingBolts = () => {
  const { id, showCustomization } = useCurrentShowAsLiveStreamDangerously();
  const lightingBoltUrls = showCustomization?.lightingBoltImages;
  const [myLightingBoltOnly] = useTurnOffLikingBolt(id);
  const trigger = useLightingBoltSignal({ myLightingBoltOnly });
  useEffect(() => {
    if (lightingBoltUrls?.length && !isWeb) Image.prefetch(lightingBoltUrls).catch(onErrorIgnore);
  }, [lightingBoltUrls]);
  const bolts = { trigger, lightingBoltUrls };
  return Platform.OS === 'ios' ? (
    <TolvLikeAnimationView {...bolts} pointerEvents="none" style={StyleSheet.absoluteFill} />
  ) : (
    <LiveStreamLightingBolt {...bolts} />
  );
};
