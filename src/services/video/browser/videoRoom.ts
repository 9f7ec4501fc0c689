import type { ConnectionState } from '@/services/video/videoEngine';

/** A member who sends video or sound into the channel. Tracks may join the stream later, and change. */
export interface Streamer {
  account: string;
  stream: MediaStream;
}

export interface VideoRoomEvents {
  stateChanged(state: ConnectionState): void;
  /** Called with all current streamers except this device. May also be called when only their tracks have changed. */
  streamersChanged(streamers: Streamer[]): void;
}

/** Carries streams between the members of a channel. Only this part differs between the video services. */
export interface VideoRoom {
  join(token: string, channel: string, account: string): Promise<void>;
  /** Replaces the token, for a service whose tokens expire. */
  renew?(token: string): Promise<void>;
  leave(): Promise<void>;
  /** Replaces the stream that is sent, also in a channel that is joined later. Null: only watches. */
  publish(stream: MediaStream | null): Promise<void>;
}
