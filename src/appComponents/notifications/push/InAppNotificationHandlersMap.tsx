import type { ComponentProps } from 'react';
import { firstValueFrom } from 'rxjs';
import { navigateToOrderDetail } from '@/appComponents/orders/navigateToOrderDetail';
import { Notification } from '@/components/snackbar/Notification';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { useSnackbarStylePresets } from '@/components/snackbar/useSnackbarStylePresets';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { sleep } from '@/services/async/sleep';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { afterFilming } from '@/services/media/afterFilming';
import { continuousOnboardingNotification$ } from '@/services/onboardingPosts/continuousOnboardingNotification$';
import { orderDoc } from '@/services/orders/orderDoc';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { currentUserId } from '@/services/session/currentUserId';
import { showDirectMessage } from './directMessages';
import type { Arrival, HandlersMap } from './PushScene';
import { showMention, showWave } from './showCards';

type CardProps = ComponentProps<typeof Notification> & { preset?: 'orderReviewRemind' | 'userBadgeEarned' };

const Card = ({ preset, ...card }: CardProps) => {
  const presets = useSnackbarStylePresets();
  return <Notification {...card} styles={preset && presets[preset]} />;
};
const present = (dismiss: number, card: CardProps) =>
  presentSnackbar({ dismiss, children: <Card {...card} /> });

interface NotificationText {
  title?: string;
  body?: string;
  image?: string;
}
const linesOf = ({ title, body }: NotificationText) => [title, body].filter(Boolean).join('\n');

const giveawayText = async ({
  payload,
  notification,
}: Arrival<'giveawayStatusChanged'>): Promise<NotificationText> => {
  const { status, sellerId = '', entrantId = '' } = payload;
  switch (status) {
    case 'created': {
      const { avatar, storeFrontName } = await firstValueFrom(userProfile$(sellerId));
      return { image: avatar, title: storeFrontName, body: 'Just added a giveaway' };
    }
    case 'userJoined': {
      if (currentUserId() !== sellerId) return {};
      const entrant = await firstValueFrom(userProfile$(entrantId));
      return { image: entrant.avatar, title: nicknameWithInitial(entrant), body: 'Entered your giveaway' };
    }
    case 'sellerPickedWinner':
      if (currentUserId() !== entrantId) return {};
      return { title: 'You’ve Won!!!', body: 'Please accept quickly or you’ll lose this item' };
    default:
      return notification;
  }
};

const readOrder = async (orderId: string | undefined) => {
  const found = orderId ? await orderDoc(orderId).get() : undefined;
  return found?.exists ? snapshotToDataWithId(found) : undefined;
};

const showReviewReminder = async ({ payload, notification, scene }: Arrival<'orderReviewRemind'>) => {
  const order = await readOrder(payload.orderId);
  if (!order || currentUserId() !== (order.gifting ? order.gifting.recipientId : order.buyerId)) return;
  const open = async () => {
    await sleep(300);
    await navigateToOrderDetail(scene().navigation, {
      orderId: order.id,
      order,
      origin: 'notification:reviewRemind',
    });
  };
  present(15_000, {
    preset: 'orderReviewRemind',
    title:
      notification.body ||
      'Your feedback is important to our community, please leave a review for your resent purchase',
    image: order.listingSnapshot?.defaultImage,
    closable: true,
    onPress: () => open().catch(onErrorAlert),
  });
};

/** Only for pickups: the dialog has nothing to show for other orders, and opening it would close the keyboard. */
const showOrderStatus = async ({ payload, scene }: Arrival<'orderStatusChange'>) => {
  const order = await readOrder(payload.orderId);
  if (order?.shippingMethod !== 'pickup') return;
  await afterFilming(1000);
  scene().navigation.navigate('_orderStatusUpdatedNotification', { orderId: order.id });
};

/** Shows the push messages that arrive while the app is in the foreground, by kind. */
export const InAppNotificationHandlersMap: HandlersMap = {
  badgeEarned: ({ notification, payload, defaultOpen }) =>
    present(10_000, {
      preset: 'userBadgeEarned',
      title: linesOf(notification),
      image: payload.badgeImage,
      closable: true,
      onPress: defaultOpen,
    }),
  chatMention: showMention,
  directMessage: showDirectMessage,
  giveawayStatusChanged: async (arrival) => {
    const text = await giveawayText(arrival);
    const title = linesOf(text);
    if (title) present(10_000, { title, image: text.image, closable: true, onPress: arrival.defaultOpen });
  },
  onboardingPush: async ({ payload: { id, test } }) => {
    if (!id || test !== 'true') return;
    await afterFilming(0);
    continuousOnboardingNotification$.next({ id, test });
  },
  orderReviewRemind: showReviewReminder,
  orderStatusChange: showOrderStatus,
  referralGiftReceived: ({ notification, payload, defaultOpen }) =>
    present(10_000, { title: linesOf(notification), image: payload.listingImage, onPress: defaultOpen }),
  WaveFollowersToWatchShow: showWave,
  '*': ({ notification, payload, defaultOpen }) =>
    present(payload.type === 'follow' ? 10_000 : 5000, {
      title: linesOf(notification),
      actions: [{ title: 'View', onPress: defaultOpen }],
    }),
};
