import { useEffect } from 'react';
import type { PickerUser } from '@/domain/show/showMessages';
import { config } from '@/services/environment';
import {
  type RandomSelectorModalController,
  useRandomSelectorModalController,
} from './RandomSelectorModalContext';
import type { useConnectWithSellerDashboard as onPhones } from './useConnectWithSellerDashboard';

type DashboardMessage =
  | { type: 'randomPicker:start'; users?: (Omit<PickerUser, 'id'> & { userId: string })[] }
  | { type: 'randomPicker:selected'; user: PickerUser }
  | { type: 'randomPicker:dismiss' };

/** A message event that the page dispatches itself has an empty origin. */
const isTrusted = (origin: string) =>
  ['', location.origin, new URL(config.sellerDashboardUrl, location.origin).origin].includes(origin);

type Post = Parameters<typeof onPhones>[0];

/** Shows the dashboard's draws on this picker. Returns a function that stops that. */
export const obeySellerDashboard = (picker: RandomSelectorModalController, post: Post) => {
  const onMessage = ({ data, origin }: MessageEvent<DashboardMessage | null>) => {
    if (!isTrusted(origin)) return;
    switch (data?.type) {
      case 'randomPicker:start': {
        if (!data.users?.length) return;
        const users = data.users.map(({ userId, ...profile }) => ({ ...profile, id: userId }));
        picker.randomSelectUsers(users, { interactivable: false });
        return post({ type: 'rolling', users });
      }
      case 'randomPicker:selected':
        picker.showRandomSelectedUser(data.user);
        return post({ type: 'showingResult', user: data.user });
      case 'randomPicker:dismiss':
        picker.dismiss();
        return post({ type: 'inactive' });
    }
  };
  window.addEventListener('message', onMessage);
  return () => window.removeEventListener('message', onMessage);
};

export const useConnectWithSellerDashboard: typeof onPhones = (post) => {
  const picker = useRandomSelectorModalController();
  useEffect(() => obeySellerDashboard(picker, post), [picker, post]);
};
