import { useFocusEffect } from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { markReminderProcessed } from '@/services/profiles/profileReminders';
import { currentUserId } from '@/services/session/currentUserId';
import { useObservableWithCurrentUser } from '@/services/session/useObservableWithCurrentUser';
import { declinedGifts$ } from './declinedGifts';
import { GiftDeclinedBannerView } from './GiftDeclinedBannerView';

const LEAVING = 300;
const DISTANCE = 30;

/** Slides its children in from above, and out downwards. */
const Passing = ({ isLeaving, children }: PropsWithChildren<{ isLeaving: boolean }>) => {
  const { rpx } = useResponsiveContext();
  const place = useSharedValue(-1);
  useEffect(() => {
    place.value = isLeaving
      ? withTiming(1, { duration: LEAVING })
      : withDelay(200, withTiming(0, { duration: 500 }));
  }, [place, isLeaving]);
  const look = useAnimatedStyle(() => ({
    opacity: 1 - Math.abs(place.value),
    transform: [{ translateY: place.value * DISTANCE }],
  }));
  return <Animated.View style={[{ marginTop: rpx(5) }, look]}>{children}</Animated.View>;
};

/** The oldest declined gift of the show; the next one enters once the one before has left. */
const useNextDeclinedGift = (liveStreamId: string) => {
  const gifts = useObservableWithCurrentUser(declinedGifts$, 'current-user.reminders.gift-rejected');
  const next = useMemo(() => {
    const [reminder, ...others] = (gifts ?? [])
      .filter(({ orderInfo }) => orderInfo.liveStreamId === liveStreamId)
      .sort((a, b) => a.createdAt.toMillis() - b.createdAt.toMillis());
    return reminder && { reminder, count: others.length + 1 };
  }, [gifts, liveStreamId]);
  const [shown, setShown] = useState(next);
  const isLeaving = shown !== undefined && shown.reminder.id !== next?.reminder.id;
  useEffect(() => {
    const turning = setTimeout(() => setShown(next), isLeaving ? LEAVING : 0);
    return () => clearTimeout(turning);
  }, [next, isLeaving]);
  return { shown, isLeaving };
};

/** Notifies a sender that the recipient has declined a gift. Disappears once the sender has opened the gift's order. */
export const GiftDeclinedBanner = ({ liveStreamId }: { liveStreamId: string }) => {
  const navigation = useAppModalNavigation();
  const { shown, isLeaving } = useNextDeclinedGift(liveStreamId);
  const opened = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      const [id, uid] = [opened.current, currentUserId()];
      opened.current = undefined;
      // Wait until the show is visible again, so that the user sees the banner go.
      if (id && uid) setTimeout(() => markReminderProcessed(uid, id).catch(onErrorIgnore), 300);
    }, []),
  );
  if (!shown) return null;
  const openOrder = ({ id, orderInfo }: GiftReminder) => {
    opened.current = id;
    navigation.push('ordersFlow', { screen: 'orderDetail', params: { orderId: orderInfo.orderId } });
  };
  return (
    <Passing key={shown.reminder.id} isLeaving={isLeaving}>
      <GiftDeclinedBannerView {...shown} onPress={() => openOrder(shown.reminder)} />
    </Passing>
  );
};
