import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { AppState } from 'react-native';
import { EMPTY, filter, map, throttleTime } from 'rxjs';
import type { LightingBoltMessage } from '@/domain/show/showMessages';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { MessageReader } from '@/services/channels/messageReaders';
import { currentUserId } from '@/services/session/currentUserId';

/** In ms. However many viewers send bolts, a device draws at most ten a second. */
const AT_MOST_EVERY = 100;

/** Emits an id for each bolt to draw. Bolts that arrive while the show isn't on screen are dropped. */
export const useLightingBoltSignal = ({ myLightingBoltOnly }: { myLightingBoltOnly: boolean }) => {
  const channel = useRTMService()?.lightingBoltRTM;
  const navigation = useNavigation();
  const isWanted = usePersistFn(
    (read: MessageReader<LightingBoltMessage>) =>
      navigation.isFocused() &&
      AppState.currentState === 'active' &&
      (!myLightingBoltOnly || read()?.uid === currentUserId()),
  );
  return useMemo(
    () =>
      channel?.channelMessage.pipe(
        throttleTime(AT_MOST_EVERY),
        filter(isWanted),
        map(() => String(Math.random())),
      ) ?? EMPTY,
    [channel, isWanted],
  );
};
