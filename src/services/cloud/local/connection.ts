export interface ChannelMember {
  /** One window; a lost connection comes back under a new id. */
  id: string;
  /** Who is signed in there, as the server knows it. */
  uid: string | null;
}
export interface ChannelMessage {
  channel: string;
  /** Null: the server itself speaks. */
  from: ChannelMember | null;
  text: string;
}
export interface ChannelMembers {
  channel: string;
  /** This window's own id among the members. */
  me: string;
  members: ChannelMember[];
}

/** The channels of the local backend. A message never comes back to its sender. */
export interface LocalConnection {
  /** Free for channels named "free/…"; any other asks for its token. Joins again by itself after a lost connection. */
  join(channel: string, token?: string): Promise<void>;
  leave(channel: string): Promise<void>;
  /** To everybody else in the channel, or to one member of it. */
  send(channel: string, text: string, toMember?: string): Promise<void>;
  onMessage(listener: (message: ChannelMessage) => void): () => void;
  /** Tells all members of a channel whenever somebody has joined or left. */
  onMembers(listener: (change: ChannelMembers) => void): () => void;
}

let shared: LocalConnection | undefined;

/** The connection that the cloud module has opened. */
export const localConnection = (): LocalConnection => {
  if (!shared) throw new Error('No connection to the local backend: open the cloud first.');
  return shared;
};

export const shareLocalConnection = (connection: LocalConnection | undefined) => {
  shared = connection;
};
