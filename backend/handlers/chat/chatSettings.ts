import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { ChatNotificationSettings } from '@/api/models/messages';
import { chatSettingItems } from '@/domain/chat/chatSettingItems';
import { isSeller } from '@/domain/profile/isSeller';
import { chatUserPath } from './chatRooms';

const switchesOf = (documents: Documents, uid: string) =>
  chatSettingItems(isSeller(profileCopy(documents, uid))).flatMap(({ items }) => items);

/** Only changed settings are stored: the defaults of the others differ for buyers and sellers. */
export const chatSettingsOf = (documents: Documents, uid: string) => {
  const chosen: Partial<ChatNotificationSettings> = documents.get(chatUserPath(uid)) ?? {};
  const settings = {} as ChatNotificationSettings;
  for (const { property, defaultValue } of switchesOf(documents, uid))
    settings[property] = chosen[property] ?? defaultValue;
  return settings;
};

export const chatSettingHandlers: Handlers = {
  chatControllerNotificationSettings: ({ me, market: { documents } }) =>
    chatSettingsOf(documents, requireUser(me).uid),

  chatControllerSetNotification: ({ params: { notificationSettingParam }, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    for (const { property } of switchesOf(documents, uid)) {
      const value = notificationSettingParam[property];
      if (typeof value === 'boolean')
        documents.set(chatUserPath(uid), { [property]: value }, { merge: true });
    }
    return chatSettingsOf(documents, uid);
  },
};
