/** An invitation into a session. */
export interface HandOver {
  extraInfo: string;
}

export interface SharePlayProvider {
  /** An invitation that arrived before there was a listener. */
  getInitialSession(): Promise<HandOver | undefined>;
  startActivity(title: string, activity: HandOver & { fallbackURL: string }): Promise<void>;
  /** Accepts the latest invitation. */
  joinSession(): void;
  leaveSession(): void;
  /** Ends the session for all members. */
  endSession(): void;
}

export interface SharePlayEvents {
  available: boolean;
  newSession: HandOver;
  newActivity: HandOver;
  sessionInvalidated: undefined;
}
export type AnySharePlayEvent = {
  [Name in keyof SharePlayEvents]: { name: Name; payload: SharePlayEvents[Name] };
}[keyof SharePlayEvents];
