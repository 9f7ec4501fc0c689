import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { finishFrom } from '@/appComponents/showSheet/finishFrom';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { showInfo } from '@/domain/show/showInfo';
import { GiftBadge } from '@/flows/showcase/gifting/GiftBadge';
import { MessagePage } from '@/flows/showcase/gifting/MessagePage';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { markReminderProcessed } from '@/services/profiles/profileReminders';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

/** Asks the user for a shipping address, because someone wants to send them a gift. */
const AddShippingAddressReminder = ({ reminderId }: { reminderId: string }) => {
  const { rpx } = useResponsiveContext();
  const { identifier, title, seller } = showInfo(useCurrentShow());
  const navigation = useShowCaseActionScreensNavigation();
  const { actions } = useShowCaseContext();
  const { userServiceHelper } = useServiceFactory();
  const [isAdded, setIsAdded] = useState(false);

  const add = usePersistFn(async (address: Address) => {
    await userServiceHelper.addressAdd(address);
    AnalyticEvents.default.giftingRecipientShippingAddrAdded({
      showId: identifier,
      showTitle: title,
      showUserId: seller?.id ?? '',
      showUserName: seller ? nicknameWithInitial(seller) : '',
    });
    await markReminderProcessed(requireUserId(), reminderId);
    setIsAdded(true);
    finishFrom('_address_create', actions);
  });
  // On wide desktops, finishing the address form only returns to the sheet's first page. If that is this page, close it
  // too.
  useFocusEffect(
    useCallback(() => {
      if (isAdded) actions.current?.finish();
    }, [isAdded, actions]),
  );
  return (
    <MessagePage
      button={{
        title: 'Add address',
        backgroundColor: Colors.Black,
        onPress: () => navigation.push('_address_create', { onComplete: add }),
      }}
    >
      <GiftBadge size={rpx(96)} />
      <Typography.Text align="center" size={rpx(15)} lineHeight={rpx(24)}>
        Someone is trying to send you a gift!{'\n'}Please add a shipping address.
      </Typography.Text>
    </MessagePage>
  );
};
export default AddShippingAddressReminder;
