import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCleanStackAndPush } from '@/components/navigation/useCleanStackAndPush';
import type { ReferralGift } from '@/domain/referral/referralGifts';
import { createFlowQuitProvider } from '@/flows/referralGifting/frame/createFlowQuitProvider';

export type SendGiftParamList = {
  _selectGift: undefined;
  _selectGiftDetail: { gift: ReferralGift };
  _sendGift: { gift: ReferralGift; variantId?: string };
  _confirmSent: undefined;
  _giftSent: undefined;
};

export const sendGiftFlowInitialScreenName = '_selectGift';

export const useSendGiftFlowNavigation = () => useNavigation<StackNavigationProp<SendGiftParamList>>();

/** Returns a function that restarts the flow at the catalogue, with nothing to go back to. */
export const useSendGiftFlowResetToInitialPage = () => {
  const navigation = useSendGiftFlowNavigation();
  const cleanStackAndPush = useCleanStackAndPush();
  return () => cleanStackAndPush(navigation, sendGiftFlowInitialScreenName);
};

export const {
  FlowQuitProvider: SendGiftFlowQuitProvider,
  useFlowQuit: useSendGiftFlowQuit,
  useOnFlowQuit: useOnSendGiftFlowQuit,
} = createFlowQuitProvider('SendGiftFlow');
