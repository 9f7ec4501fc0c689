import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import { FirstPurchasePicture, ShoppingBagsPicture } from './drawings';
import { highlighting } from './highlighting';
import { PurchaseResult, type PurchaseResultProps } from './PurchaseResult';

const { TextContent } = PurchaseResult;

type ResultOf<Facts> = (props: PurchaseResultProps & Facts) => React.JSX.Element;

export const EventApplicationSuccessResult: ResultOf<{ event: ShowEvent | undefined }> = ({
  event,
  ...shell
}) => (
  <PurchaseResult title="Yay!" icon={<ShoppingBagsPicture />} {...shell}>
    <TextContent>
      {highlighting`Your application for the ${event?.name} event on Zezozoredaz has been submitted. We’ll be in touch once our team has reviewed it.`}
    </TextContent>
  </PurchaseResult>
);

export const SendItemSuccessResult: ResultOf<{ listing: Listing; recipient: Profile }> = ({
  listing,
  recipient,
  ...shell
}) => (
  <PurchaseResult title="Yay!" icon={<ShoppingBagsPicture />} {...shell}>
    <TextContent>
      {highlighting`${listing.name} was sent.\nNow, ${screenNameOrNicknameWithInitial(recipient)} needs accept to complete this process.`}
    </TextContent>
  </PurchaseResult>
);

export const EventPurchaseSuccessResult: ResultOf<{ event: ShowEvent }> = ({ event, ...shell }) => (
  <PurchaseResult orderInfo={false} {...shell}>
    <TextContent>
      {highlighting`Thank you for your ${event.name} ticket entry. You're all set to join us for all the live-stream shows during this exciting event. Look out for ${event.name}, turn on notifications and tune in!`}
    </TextContent>
  </PurchaseResult>
);

export const StorefrontPurchaseSuccessResult: ResultOf<{ storeFrontName: string }> = ({
  storeFrontName,
  ...shell
}) => (
  <PurchaseResult {...shell}>
    <TextContent>
      {highlighting`Thank you for your purchase at ${storeFrontName}. You’re all set!`}
    </TextContent>
  </PurchaseResult>
);

export const NonLivePurchaseSuccessResult: ResultOf<object> = (shell) => (
  <PurchaseResult {...shell}>
    <TextContent>{highlighting`Thank you for your purchase. You’re all set!`}</TextContent>
  </PurchaseResult>
);

export const LivePurchaseSuccessResult: ResultOf<{
  storeFrontName: string;
  openBoxInfo: OpenBoxInfo | undefined;
}> = ({ storeFrontName, openBoxInfo, ...shell }) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const hours = { text: '12 hours', color: primaryDarkColor };
  const first = shell.order?.isFirstPurchaseFromSeller && {
    title: '1st Purchase!',
    icon: <FirstPurchasePicture size={rpx(100)} />,
    iconStyle: { marginTop: rpx(15) },
  };
  const canBeJoined = openBoxInfo?.type === 'kvr' && openBoxInfo.status !== 'unavailable';
  return (
    <PurchaseResult {...first} {...shell}>
      <TextContent>
        {canBeJoined
          ? highlighting`Flat rate shipping unlocked! You can now place more orders from ${storeFrontName} within the next ${hours}, and we’ll bundle them into one shipment.`
          : highlighting`Thank you for your ${storeFrontName} purchase. You’re all set!`}
      </TextContent>
    </PurchaseResult>
  );
};
