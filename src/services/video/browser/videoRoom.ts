import type { ConnectionState } from '@/services/video/videoEngine';

/** Somebody who sends into a channel. Tracks may join the stream later, and change. */
export interface Streamer {
  account: string;
  stream: MediaStream;
}

export interface VideoRoomEvents {
  stateChanged(state: ConnectionState): void;
  /** All who send now, without this device. Told also when their tracks have changed. */
  streamersChanged(streamers: Streamer[]): void;
}

/** Carries streams between the browsers of one channel: all that the video services do differently. */
export interface VideoRoom {
  join(token: string, channel: string, account: string): Promise<void>;
  /** For a service whose tokens end: the next one takes the place of the last. */
  renew?(token: string): Promise<void>;
  leave(): Promise<void>;
  /** Sends this in place of what was sent before, also into a channel joined later. Null: only watches. */
  publish(stream: MediaStream | null): Promise<void>;
}
