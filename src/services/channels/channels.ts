/** Sends short texts between the members of a channel. Members don't receive their own. */
export interface Channels {
  /** Must be called first. The token is the messaging service's own, not the user's ID token. */
  login(uid: string, token: string): Promise<void>;
  /** Prolongs the login, which ends a day after its token was made: an app may stay open for longer. */
  renew?(token: string): Promise<void>;
  join(channel: string): Promise<void>;
  leave(channel: string): Promise<void>;
  /** Fails when the service refuses the message, as for a channel that was not joined. */
  send(channel: string, text: string): Promise<void>;
  /** Listens to all joined channels, until the returned function is called. */
  onMessage(listener: (channel: string, text: string) => void): () => void;
}
