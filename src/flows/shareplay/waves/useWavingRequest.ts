import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import type { Profile } from '@/domain/profile/Profile';
import { profileOfMember } from '@/domain/shareplay/SharePlaySession';
import { watchingToCurrentShow } from '@/domain/shareplay/watching';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showFacts } from '@/flows/shareplay/showFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentSharePlaySession } from '@/services/shareplay/currentSharePlaySession$';
import { newWavingRequest } from '@/services/shareplay/sessionStreams';

const SHOWN_MS = 5000;

interface Wave {
  sessionId: string;
  waver: Profile;
  show: CurrentShow;
}

/** Another member's latest wave, for a few seconds, and `follow`, which opens the show that the member is watching. */
export const useWavingRequest = () => {
  const navigation = useKesNavigation();
  const sessionId = useCurrentSharePlaySession()?.id;
  const [wave, setWave] = useState<Wave>();

  useFocusEffect(
    useCallback(() => {
      if (!sessionId) return;
      const waves = newWavingRequest(sessionId).subscribe((entry) => {
        if (entry.watching)
          setWave({ sessionId, waver: profileOfMember(entry), show: watchingToCurrentShow(entry.watching) });
      });
      return () => waves.unsubscribe();
    }, [sessionId]),
  );

  useEffect(() => {
    if (!wave) return;
    const timer = setTimeout(() => {
      setWave(undefined);
      AnalyticEvents.default.sharePlayWaveoverTimeout({ sessionId: wave.sessionId, ...showFacts(wave.show) });
    }, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [wave]);

  const follow = () => {
    if (!wave) return;
    const facts = showFacts(wave.show);
    navigation.navigate('showcase', { urlCode: facts.showUrl });
    setWave(undefined);
    AnalyticEvents.default.sharePlayWaveoverSuccess({ sessionId: wave.sessionId, ...facts });
  };
  return { wave, follow };
};
