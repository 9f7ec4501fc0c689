import { filter, Subject } from 'rxjs';
import { readDebugFlag } from '@/services/debugFlags/readDebugFlag';
import { appEnvironment, localBackendUrl } from '@/services/environment';
import type { AnySharePlayEvent, SharePlayEvents, SharePlayProvider } from './SharePlayProvider';

export const kLocalSharePlayFlag = 'localSharePlay';

const events$ = new Subject<AnySharePlayEvent>();
let provider: SharePlayProvider | undefined;

/** No platform offers SharePlay to this app. Developers can enable a replacement that uses the local backend. */
const openProvider = async () => {
  const hasLocalBackend = localBackendUrl && !appEnvironment.firebaseConfig;
  if (!hasLocalBackend || !(await readDebugFlag<boolean>(kLocalSharePlayFlag))) return;
  const { openLocalSharePlay } = await import('./openLocalSharePlay');
  return openLocalSharePlay((event) => events$.next(event));
};

/**
 * The platform's group activity, which brings friends into a session. Call `isSharePlayAvailable` first: it opens the
 * provider that all other methods need.
 */
export const SharePlayBridge: SharePlayProvider & { isSharePlayAvailable(): Promise<boolean> } = {
  isSharePlayAvailable: async () => {
    provider ??= await openProvider();
    return !!provider;
  },
  getInitialSession: async () => provider?.getInitialSession(),
  startActivity: async (title, activity) => provider?.startActivity(title, activity),
  joinSession: () => provider?.joinSession(),
  leaveSession: () => provider?.leaveSession(),
  endSession: () => provider?.endSession(),
};

export const SharePlayEvent = {
  addListener: <Name extends keyof SharePlayEvents>(
    name: Name,
    listener: (payload: SharePlayEvents[Name]) => void,
  ) => {
    const subscription = events$
      .pipe(filter((event) => event.name === name))
      .subscribe(({ payload }) => listener(payload as SharePlayEvents[Name]));
    return { remove: () => subscription.unsubscribe() };
  },
};
