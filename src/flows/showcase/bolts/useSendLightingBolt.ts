import { useEffect, useMemo } from 'react';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import type { LightingBoltMessage } from '@/domain/show/showMessages';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { RtmService } from '@/services/channels/RtmService';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { createFavorites } from './createFavorites';

const STORE_EVERY = 30_000;

/** Returns a function that sends a bolt, which then flies over the live show on the screens of its viewers. */
export const useSendLightingBolt = (lightingBoltRTM: RtmService<LightingBoltMessage>) => {
  const liveStreamId = useLiveStreamIdDangerously();
  const presentLogin = usePresentLogin();
  const announceUserInteracted = useAnnounceUserInteracted();
  const favorites = useMemo(() => createFavorites(liveStreamId), [liveStreamId]);
  useEffect(() => {
    const timer = setInterval(favorites.store, STORE_EVERY);
    return () => {
      clearInterval(timer);
      void favorites.store();
    };
  }, [favorites]);

  return usePersistFn(async () => {
    announceUserInteracted();
    try {
      if (!currentUserId()) await presentLogin();
      const uid = currentUserId();
      if (!uid) return;
      await lightingBoltRTM.postMessage({ type: 'lightingBolt', ts: Date.now(), uid });
      favorites.add();
    } catch (failure) {
      onErrorIgnore(failure);
    }
  });
};
