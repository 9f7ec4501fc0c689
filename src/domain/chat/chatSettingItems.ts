import type { ChatNotificationSettings } from '@/api/models/messages';

export interface ChatSettingItem {
  property: keyof ChatNotificationSettings;
  /** Applies until the user changes the setting. */
  defaultValue: boolean;
  title: string;
  subTitle: string;
}
export interface ChatSettingSection {
  name: string;
  items: ChatSettingItem[];
}

export const chatSettingItems = (isSeller: boolean): ChatSettingSection[] => [
  {
    name: 'Mute Option',
    items: [
      {
        property: 'isMutedInLive',
        defaultValue: true,
        title: 'Mute when in live show',
        subTitle: `Don't send me notifications while I'm ${isSeller ? 'hosting or watching' : 'watching'} a live show`,
      },
      {
        property: 'isMuted',
        defaultValue: false,
        title: 'Mute All',
        subTitle: "Don't send me any notifications at any time",
      },
    ],
  },
  {
    name: 'ALERT ME WHEN THIS EVENTS TAKE PLACE:',
    items: [
      {
        property: 'isCanSendMessageToMe',
        defaultValue: true,
        title: 'Messages',
        subTitle: "Don't send me notifications when someone sends message to me",
      },
      {
        property: 'isAutoAnnouncement',
        defaultValue: !isSeller,
        title: 'Auto Announcement',
        subTitle: isSeller
          ? 'Automatically send a message to my customer who places an order'
          : 'Receive a message automatically anytime when I make a purchase',
      },
    ],
  },
];
