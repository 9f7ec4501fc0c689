import { useEffect } from 'react';
import { firstValueFrom } from 'rxjs';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { SharePlayExtraInfo } from '@/domain/shareplay/SharePlayExtraInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { currentSharePlaySession$ } from '@/services/shareplay/currentSharePlaySession$';
import { joinSession, leaveSession } from '@/services/shareplay/membership';
import { SharePlayBridge, SharePlayEvent } from '@/services/shareplay/SharePlayBridge';
import type { HandOver } from '@/services/shareplay/SharePlayProvider';

/**
 * All mounted callers: the discovery tab has the button, and so has a category page above it. Only the newest one joins
 * sessions, and only the oldest one leaves them.
 */
const mounted: object[] = [];

const leaveCurrentSession = async () => {
  const session = await firstValueFrom(currentSharePlaySession$);
  if (session) await leaveSession(session.id);
};

/** Joins the sessions that the platform hands over. Leaves when the platform ends one or the last caller unmounts. */
export const useJoinHandedOverSessions = () => {
  const navigation = useKesNavigation();
  const presentLogin = usePresentLogin();

  const processExtraInfo = usePersistFn(async (extraInfo: string) => {
    const { type, join } = SharePlayExtraInfo.read(extraInfo);
    if (!currentUserId()) await presentLogin();
    await joinSession(join);
    SharePlayBridge.joinSession();
    if (type === 'show' && navigation.isFocused()) navigation.push('shareplay');
    AnalyticEvents.default.sharePlaySessionJoin({ sessionId: join });
  });

  useEffect(() => {
    const me = {};
    mounted.push(me);
    const accept = (handOver?: HandOver) => {
      if (handOver && mounted.at(-1) === me) processExtraInfo(handOver.extraInfo).catch(onErrorAlert);
    };
    let hasLeft = false;
    const leave = () => {
      if (hasLeft || mounted[0] !== me) return;
      hasLeft = true;
      leaveCurrentSession().catch(onErrorIgnore);
    };
    SharePlayBridge.getInitialSession().then(accept, onErrorAlert);
    const listeners = [
      SharePlayEvent.addListener('newSession', accept),
      SharePlayEvent.addListener('newActivity', accept),
      SharePlayEvent.addListener('sessionInvalidated', leave),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      if (mounted.length === 1) leave();
      mounted.splice(mounted.indexOf(me), 1);
    };
  }, [processExtraInfo]);
};
