import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { captureException } from '@/services/errors/captureException';
import { TolvBridge, tolvEvent } from '@/services/native/TolvBridge';
import { leaveChannelFromDiscovery } from '@/services/video/getEngine';
import { resumeToShow } from './resumeToShow';

/** Leads from the picture-in-picture window back to its show, and ends the video when that window closes. */
export const TolvAgoraPictureInPictureResumeMonitor = () => {
  const navigation = useRootNavigation();
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const listening = [
      tolvEvent.addListener('PictureInPictureRestorePressed', ({ uuid }) => {
        const { urlCode } = resumeToShow;
        if (!urlCode) return;
        navigation.push('showcase', { urlCode });
        resumeToShow.urlCode = null;
        TolvBridge.postToNative?.(uuid, {});
      }),
      tolvEvent.addListener('PictureInPictureWillStop', () => {
        if (resumeToShow.urlCode) leaveChannelFromDiscovery().catch(captureException);
      }),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, [navigation]);
  return null;
};
