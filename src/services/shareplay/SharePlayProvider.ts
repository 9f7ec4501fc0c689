/** An invitation into a session. */
export interface HandOver {
  extraInfo: string;
}

export interface SharePlayProvider {
  /** An invitation that came before anybody listened. */
  getInitialSession(): Promise<HandOver | undefined>;
  startActivity(title: string, activity: HandOver & { fallbackURL: string }): Promise<void>;
  /** Accepts the latest invitation. */
  joinSession(): void;
  leaveSession(): void;
  /** For everybody in it. */
  endSession(): void;
}

export interface SharePlayEvents {
  available: boolean;
  newSession: HandOver;
  newActivity: HandOver;
  sessionInvalidated: undefined;
}
export type SharePlayNews = {
  [Name in keyof SharePlayEvents]: { name: Name; payload: SharePlayEvents[Name] };
}[keyof SharePlayEvents];
