import { makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { buildRevision } from './buildRevision';
import { logUpdate } from './otaUpdatesLogs';
import { getExtraFromManifest, type UpdateExtra } from './updateExtra';
import { isVersionMatchingTarget } from './versions';

const debug = makeDebug('updates', true);

/** The part of the platform's update client that the policy works with. */
export interface UpdateClient {
  check(): Promise<{ isAvailable: boolean; manifest?: unknown }>;
  fetch(): Promise<{ isNew: boolean; manifest?: unknown }>;
  reload(): Promise<void>;
}

const asText = (extra?: UpdateExtra) => JSON.stringify(extra, null, 2) ?? 'none';

/** Decides when a new bundle replaces the running one. A downloaded one is used at the next start at the latest. */
export const createUpdatePolicy = ({ check, fetch, reload }: UpdateClient, nativeVersion: string) => {
  let isRunning = false;
  let pendingMode: string | undefined;

  const isMatching = (extra?: UpdateExtra) =>
    Boolean(extra?.targetVersion) && isVersionMatchingTarget(nativeVersion, extra?.targetVersion);

  const apply = async ({ applyUpdate, immediateUntil }: UpdateExtra) => {
    const isDueNow = immediateUntil === undefined || buildRevision.code < immediateUntil;
    if (applyUpdate === 'immediately' && isDueNow) return reload();
    pendingMode = applyUpdate;
  };

  const runPass = async () => {
    const found = await check();
    const offered = getExtraFromManifest(found.manifest);
    logUpdate(`check updates result: ${asText(offered)}`);
    if (!found.isAvailable) return logUpdate('ota updates is unavailable');
    if (!isMatching(offered))
      return logUpdate(`version not matched (${offered?.targetVersion ?? 'none'}), update skipped`);

    const fetched = await fetch();
    const extra = getExtraFromManifest(fetched.manifest);
    logUpdate(`fetch update result: ${asText(extra)}`);
    if (!fetched.isNew) return logUpdate('updates downloaded but is not new, skipped');
    if (!extra) return;
    if (!isMatching(extra))
      return logUpdate('downloaded version not matched, updates skipped but will be applied on next boot');
    await apply(extra);
  };

  const checkForUpdate = async () => {
    if (isRunning) return;
    isRunning = true;
    try {
      await runPass();
    } catch (failure) {
      logUpdate(`error check for updates: ${errorMessage(failure)}`);
      debug.error('%s', failure);
    } finally {
      isRunning = false;
    }
  };

  return {
    checkForUpdate,
    /** Whether a downloaded bundle waits until a restart disturbs nobody. */
    isWaiting: () => pendingMode === 'onBackground',
  };
};
