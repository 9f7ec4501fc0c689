import { isPausedByHand, isRunning } from './isPaused';
import type { LiveStream } from './LiveStream';

/** What a window films. It has one camera and one microphone, however many rooms of the show are open in it. */
export interface OnAir {
  liveStreamId: string;
  as: 'host' | 'guest';
  /** Of a press (`asked`), or of a guest's leaving (`left`), the show hears a little later. */
  state: 'asked' | 'on' | 'left';
  /** Begins as in the room of the press: one beneath it may still be set to sound. */
  isMuted: boolean;
}

/** Who is signed in, and where. */
export interface Streamer {
  uid: string | undefined;
  deviceId: string;
}

/**
 * How somebody has come into a room: by opening the show itself, for something in it (`errand`), by loading the page anew,
 * by the browser's Back or Forward, or on the way past: in a preview, by a swipe, on the page of the announcement.
 */
export type WayIn = 'opened' | 'errand' | 'reloaded' | 'returned' | 'passing';

export type Sign =
  /** "Go Live", "Resume", "Switch to this device" or "Answer". */
  | { type: 'pressed'; liveStreamId: string; as: OnAir['as']; isMuted: boolean }
  | {
      type: 'entered';
      wayIn: WayIn;
      /** They went on air in another window of this device, and turn to this one only now. */
      isTurnedTo: boolean;
      /** A phone's app, which has no other window, was closed while they were on air. */
      isRestarted: boolean;
      /** They were on air with it here, but not for a long time. */
      isForgotten: boolean;
      liveStream: LiveStream;
      me: Streamer;
      isMuted: boolean;
    }
  | { type: 'showChanged'; liveStream: LiveStream; me: Streamer; isInFront: boolean }
  | { type: 'muted'; isMuted: boolean }
  | { type: 'cameraFailed' }
  /** A host's show was off the air for so long that they may think of anything else. */
  | { type: 'forgotten' }
  | { type: 'lastRoomClosed'; liveStreamId: string }
  /** The server has ended the call of a guest who left. */
  | { type: 'callEnded'; liveStreamId: string };

/** As whom this device sends the show. Its guest may have signed out meanwhile. */
export const roleIn = ({ primary, secondary }: LiveStream, { uid, deviceId }: Streamer) => {
  if (primary.userId === uid && primary.device === deviceId) return 'host';
  return secondary?.device === deviceId ? 'guest' : undefined;
};

const mayFilmOnEntry = (entry: Sign & { type: 'entered' }, as: OnAir['as']) => {
  const { wayIn, isTurnedTo, isForgotten, liveStream } = entry;
  if (wayIn === 'passing') return false;
  // A guest's call waits while they look something up on another site, and the green room is the host's alone.
  if (as === 'guest' || !isRunning(liveStream)) return true;
  if (wayIn === 'opened' && !isTurnedTo) return true;
  return wayIn !== 'returned' && !isForgotten && !isPausedByHand(liveStream);
};

/** The whole decision: only a press puts this window on air, and it stays there until something takes it off. */
export const afterSign = (now: OnAir | undefined, sign: Sign): OnAir | undefined => {
  switch (sign.type) {
    case 'pressed': {
      const { liveStreamId, as } = sign;
      const { isMuted } = now?.liveStreamId === liveStreamId && now.state !== 'left' ? now : sign;
      return { liveStreamId, as, state: 'asked', isMuted };
    }
    case 'entered': {
      const { liveStream, me, isMuted, isTurnedTo, isRestarted } = sign;
      const as = roleIn(liveStream, me);
      if (!as || now?.liveStreamId === liveStream.id || !mayFilmOnEntry(sign, as)) return now;
      // Whoever only looks in again is not filmed for it: that call is over, and the host can call anew.
      if (as === 'guest' && isRestarted) return { liveStreamId: liveStream.id, as, state: 'left', isMuted };
      return { liveStreamId: liveStream.id, as, state: 'asked', isMuted: isMuted || isTurnedTo };
    }
    case 'showChanged': {
      const { liveStream, me, isInFront } = sign;
      if (now?.liveStreamId !== liveStream.id) return now;
      const { finished, aborted } = liveStream.primary.status ?? {};
      if (finished || aborted) return undefined;
      const goesOn = roleIn(liveStream, me) === now.as && !(now.as === 'host' && isPausedByHand(liveStream));
      if (now.state !== 'asked') return goesOn ? now : undefined;
      // Behind another window, that one may have been pressed: the press here was lost, and they only watched on.
      if (goesOn) return { ...now, state: 'on', isMuted: now.isMuted || !isInFront };
      const isAnsweredElsewhere = now.as === 'guest' && !!liveStream.secondary?.device;
      return isAnsweredElsewhere ? undefined : now;
    }
    case 'muted':
      return now && { ...now, isMuted: sign.isMuted };
    case 'cameraFailed':
    case 'forgotten':
      // The next press for it tries again. A guest can still talk.
      return now?.as === 'host' ? undefined : now;
    case 'lastRoomClosed':
      if (now?.liveStreamId !== sign.liveStreamId) return now;
      return now.as === 'guest' ? { ...now, state: 'left' } : undefined;
    case 'callEnded':
      return now?.liveStreamId === sign.liveStreamId && now.state === 'left' ? undefined : now;
  }
};
