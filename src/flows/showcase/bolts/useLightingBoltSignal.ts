import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { AppState } from 'react-native';
import { EMPTY, filter, map, throttleTime } from 'rxjs';
import type { LightingBoltMessage } from '@/domain/show/showMessages';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { MessageReader } from '@/services/channels/messageReaders';
import { currentUserId } from '@/services/session/currentUserId';

/** However many cheer, a device draws ten bolts a second. */
const AT_MOST_EVERY = 100;

/** An id for each bolt to draw. What comes while nobody looks is gone. */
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
