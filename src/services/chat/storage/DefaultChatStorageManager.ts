import type { ChatSession } from '@/api/models/messages';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { chatFailures } from '@/services/chat/chatDebug';
import { deleteCachedFile, readCachedFileContents, writeContentsToCachedFile } from './cachedFiles';

const SESSIONS = 'sessions.json';
const PENDING_MESSAGES = 'pending-messages.json';

const clear = async (path: string | undefined) => {
  if (path) await deleteCachedFile(path, true);
};

/** Reads the list in a file, or null. Deletes a file without a valid list, so that the next start is clean. */
const read = async <Item>(path: string | undefined, name: string): Promise<Item[] | null> => {
  const text = path ? await readCachedFileContents(path) : null;
  if (text === null) return null;
  try {
    const list = JSON.parse(text);
    if (!Array.isArray(list)) throw new Error('It holds no list.');
    return list;
  } catch (failure) {
    chatFailures.error(`error parsing cached ${name} file: `, failure);
    await clear(path);
    return null;
  }
};

const save = async (path: string | undefined, list: readonly object[], complaint: string) => {
  if (!path) return;
  try {
    await writeContentsToCachedFile(path, JSON.stringify(list));
  } catch (failure) {
    chatFailures.error(complaint, failure);
  }
};

/** One user's chat on this device. No call fails, and without an owner nothing is read or written. */
export class DefaultChatStorageManager {
  constructor(readonly ownerId?: string) {}

  getCacheFilePath(fileName: string) {
    return this.ownerId && `chat/v1/${this.ownerId}/${fileName}`;
  }
  getMessagesCacheFilePath(roomId: string) {
    return this.getCacheFilePath(`messages/${roomId.replaceAll(':', '_')}.json`);
  }

  /** Resolves to null if there is no readable file. */
  getSessions() {
    return read<ChatSession>(this.getCacheFilePath(SESSIONS), 'sessions');
  }
  saveSessions(sessions: ChatSession[]) {
    return save(this.getCacheFilePath(SESSIONS), sessions, 'Error write chat sessions to cache file: ');
  }
  clearSessions() {
    return clear(this.getCacheFilePath(SESSIONS));
  }

  async getPendingMessages() {
    return (await read<ChatMessage>(this.getCacheFilePath(PENDING_MESSAGES), 'pending messages')) ?? [];
  }
  savePendingMessages(messages: ChatMessage[]) {
    return save(
      this.getCacheFilePath(PENDING_MESSAGES),
      messages,
      'Error write cached pending messages file: ',
    );
  }
  clearPendingMessages() {
    return clear(this.getCacheFilePath(PENDING_MESSAGES));
  }

  /** Newest first. */
  async getMessages(roomId: string) {
    return (await read<ChatMessage>(this.getMessagesCacheFilePath(roomId), 'messages')) ?? [];
  }
  saveMessages(roomId: string, messages: ChatMessage[]) {
    return save(this.getMessagesCacheFilePath(roomId), messages, 'Error write cached messages file: ');
  }
  clearMessages(roomId: string) {
    return clear(this.getMessagesCacheFilePath(roomId));
  }
}
