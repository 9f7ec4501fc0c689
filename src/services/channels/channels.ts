/** Short texts between all who have joined a channel. Nobody hears himself. */
export interface Channels {
  /** Comes before everything else; the token is the messaging service's own. */
  login(uid: string, token: string): Promise<void>;
  /** Prolongs the login, which ends a day after its token was made: an app may stay open for longer. */
  renew?(token: string): Promise<void>;
  join(channel: string): Promise<void>;
  leave(channel: string): Promise<void>;
  /** Fails when the service refuses the message, as for a channel that was not joined. */
  send(channel: string, text: string): Promise<void>;
  /** Hears every joined channel, until the returned function is called. */
  onMessage(listener: (channel: string, text: string) => void): () => void;
}
