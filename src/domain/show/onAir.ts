import { isPausedByHand, isRunning } from './isPaused';
import type { LiveStream } from './LiveStream';

/** What this window broadcasts. Several rooms of a show can be open in it, but they share one camera and microphone. */
export interface OnAir {
  liveStreamId: string;
  as: 'host' | 'guest';
  /**
   * `asked` until the show's document confirms that this device broadcasts. `left` once a guest has left the call,
   * until the server has ended it.
   */
  state: 'asked' | 'on' | 'left';
  /**
   * Whether the microphone is muted. Shared by all open rooms of the show, whose own settings may have differed before.
   */
  isMuted: boolean;
}

/** The signed-in user and this device. */
export interface Streamer {
  uid: string | undefined;
  deviceId: string;
}

/**
 * How the user came into a room: by opening the show (`opened`) or something in it (`errand`), by reloading the page,
 * by the browser's Back or Forward (`returned`), or in passing: in a preview, by a swipe, or on the page that announces
 * the show.
 */
export type WayIn = 'opened' | 'errand' | 'reloaded' | 'returned' | 'passing';

export type OnAirEvent =
  /** "Go Live", "Resume", "Switch to this device" or "Answer". */
  | { type: 'pressed'; liveStreamId: string; as: OnAir['as']; isMuted: boolean }
  | {
      type: 'entered';
      wayIn: WayIn;
      /** The user went on air in another window of this device, and has only now switched to this one. */
      isTurnedTo: boolean;
      /** The phone app was closed while the user was on air, and has been opened again. */
      isRestarted: boolean;
      /** This device last broadcast the show so long ago that the host may have forgotten it. */
      isForgotten: boolean;
      liveStream: LiveStream;
      me: Streamer;
      isMuted: boolean;
    }
  | { type: 'showChanged'; liveStream: LiveStream; me: Streamer; isInFront: boolean }
  | { type: 'muted'; isMuted: boolean }
  | { type: 'cameraFailed' }
  /** The host's show has been off air for so long that they may have forgotten it. */
  | { type: 'forgotten' }
  | { type: 'lastRoomClosed'; liveStreamId: string }
  /** The server has ended the call of a guest who left. */
  | { type: 'callEnded'; liveStreamId: string };

/** The role in which this device broadcasts the show. A guest may have signed out since: only their device counts. */
export const roleIn = ({ primary, secondary }: LiveStream, { uid, deviceId }: Streamer) => {
  if (primary.userId === uid && primary.device === deviceId) return 'host';
  return secondary?.device === deviceId ? 'guest' : undefined;
};

const mayBroadcastOnEntry = (entry: OnAirEvent & { type: 'entered' }, as: OnAir['as']) => {
  const { wayIn, isTurnedTo, isForgotten, liveStream } = entry;
  if (wayIn === 'passing') return false;
  // Allowed for a guest, whose call continues while they visit another site, and for a host in the green room, whom
  // viewers can't see yet.
  if (as === 'guest' || !isRunning(liveStream)) return true;
  if (wayIn === 'opened' && !isTurnedTo) return true;
  return wayIn !== 'returned' && !isForgotten && !isPausedByHand(liveStream);
};

/** The reducer for `OnAir`: all rules for going on and off air. Returns what the window broadcasts after an event. */
export const onAirReducer = (now: OnAir | undefined, event: OnAirEvent): OnAir | undefined => {
  switch (event.type) {
    case 'pressed': {
      const { liveStreamId, as } = event;
      const { isMuted } = now?.liveStreamId === liveStreamId && now.state !== 'left' ? now : event;
      return { liveStreamId, as, state: 'asked', isMuted };
    }
    case 'entered': {
      const { liveStream, me, isMuted, isTurnedTo, isRestarted } = event;
      const as = roleIn(liveStream, me);
      if (!as || now?.liveStreamId === liveStream.id || !mayBroadcastOnEntry(event, as)) return now;
      // Restarting the app doesn't put a guest back on camera: their call ends, and the host can call again.
      if (as === 'guest' && isRestarted) return { liveStreamId: liveStream.id, as, state: 'left', isMuted };
      return { liveStreamId: liveStream.id, as, state: 'asked', isMuted: isMuted || isTurnedTo };
    }
    case 'showChanged': {
      const { liveStream, me, isInFront } = event;
      if (now?.liveStreamId !== liveStream.id) return now;
      const { finished, aborted } = liveStream.primary.status ?? {};
      if (finished || aborted) return undefined;
      const role = roleIn(liveStream, me);
      // The guest has signed out. Neither they nor the next user of the device may be filmed.
      if (now.as === 'guest' && role === 'guest' && liveStream.secondary?.userId !== me.uid)
        return { ...now, state: 'left' };
      const goesOn = role === now.as && !(now.as === 'host' && isPausedByHand(liveStream));
      if (now.state !== 'asked') return goesOn ? now : undefined;
      // If this window is in the background, the user may have pressed again in another window, because the press here
      // was lost. Stay muted: they may have unmuted this window only to hear the show.
      if (goesOn) return { ...now, state: 'on', isMuted: now.isMuted || !isInFront };
      const isAnsweredElsewhere = now.as === 'guest' && !!liveStream.secondary?.device;
      return isAnsweredElsewhere ? undefined : now;
    }
    case 'muted':
      return now && { ...now, isMuted: event.isMuted };
    case 'cameraFailed':
    case 'forgotten':
      // A host goes off air, so that the next press tries the camera again. A guest stays in the call with audio only.
      return now?.as === 'host' ? undefined : now;
    case 'lastRoomClosed':
      if (now?.liveStreamId !== event.liveStreamId) return now;
      return now.as === 'guest' ? { ...now, state: 'left' } : undefined;
    case 'callEnded':
      return now?.liveStreamId === event.liveStreamId && now.state === 'left' ? undefined : now;
  }
};
