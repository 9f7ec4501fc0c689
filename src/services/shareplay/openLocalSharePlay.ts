import { localConnection } from '@/services/cloud/local/connection';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { AnySharePlayEvent, SharePlayProvider } from './SharePlayProvider';

const STARTED = 'shareplay-started';
const ENDED = 'shareplay-ended';

/**
 * Replaces the platform's group call: connects all windows that have called this. `extraInfo` identifies an activity.
 */
export const openLocalSharePlay = async (
  emit: (event: AnySharePlayEvent) => void,
): Promise<SharePlayProvider> => {
  const connection = localConnection();
  let offered: string | undefined;
  let joined: string | undefined;

  connection.onMessage(({ channel, text }) => {
    if (channel === STARTED) {
      offered = text;
      emit({ name: joined ? 'newActivity' : 'newSession', payload: { extraInfo: text } });
    }
    if (channel === ENDED && text === offered) offered = undefined;
    if (channel === ENDED && text === joined) {
      joined = undefined;
      emit({ name: 'sessionInvalidated', payload: undefined });
    }
  });
  await Promise.all([connection.join(STARTED), connection.join(ENDED)]);

  return {
    getInitialSession: async () => (offered ? { extraInfo: offered } : undefined),
    startActivity: async (_title, { extraInfo }) => {
      await connection.send(STARTED, extraInfo);
      joined = extraInfo;
    },
    joinSession: () => {
      joined = offered ?? joined;
      offered = undefined;
    },
    leaveSession: () => {
      joined = undefined;
    },
    endSession: () => {
      if (joined) connection.send(ENDED, joined).catch(onErrorIgnore);
      joined = undefined;
    },
  };
};
