import { isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { scopedKey } from '@/services/storage/AppStorage';

const HOUR = 60 * 60_000;

/**
 * When each show was last sent from here. Browsers store it, for other windows and for reloads. The phone app needn't,
 * as it opens no show automatically after a restart.
 */
const moments: Record<string, unknown> = isWeb ? localStorage : {};
const keyOf = (liveStreamId: string) => scopedKey(`${liveStreamId}.lastOnAir`);

/** Records that the host's show is being sent from here. */
export const noteOnAir = (liveStreamId: string) => {
  try {
    moments[keyOf(liveStreamId)] = Date.now();
  } catch (failure) {
    onErrorIgnore(failure);
  }
};

/**
 * True if this device last broadcast the show over an hour ago. The broadcast must then not resume automatically, for
 * example when a laptop wakes up.
 */
export const isForgotten = (liveStreamId: string) => Date.now() - Number(moments[keyOf(liveStreamId)]) > HOUR;
