import type { GiftOrderInfo, ProfileReminder } from '@/domain/order/ProfileReminder';

/** A reminder about a gift that has been ordered. */
export type GiftReminder = ProfileReminder & { orderInfo: GiftOrderInfo };

export const isGiftReminder = (reminder: ProfileReminder): reminder is GiftReminder => !!reminder.orderInfo;
