import { isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { scopedKey } from '@/services/storage/AppStorage';

const HOUR = 60 * 60_000;

/** Shared by a browser's windows, also once they are loaded anew. A phone's app that was closed opens no show by itself. */
const moments: Record<string, unknown> = isWeb ? localStorage : {};
const keyOf = (liveStreamId: string) => scopedKey(`${liveStreamId}.lastOnAir`);

/** The host's show is sent from here now. */
export const noteOnAir = (liveStreamId: string) => {
  try {
    moments[keyOf(liveStreamId)] = Date.now();
  } catch (failure) {
    onErrorIgnore(failure);
  }
};

/** Nobody is filmed for opening their laptop in the morning: it was sent from here, but not for a long time. */
export const isForgotten = (liveStreamId: string) => Date.now() - Number(moments[keyOf(liveStreamId)]) > HOUR;
