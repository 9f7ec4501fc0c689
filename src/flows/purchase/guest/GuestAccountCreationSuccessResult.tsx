import type { ReactNode } from 'react';
import { AppIcon } from '@/components/avatars/AppIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PurchaseResult } from '@/flows/purchase/result/PurchaseResult';
import { AccountCreatedFooter } from './AccountCreatedFooter';
import type { GuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

interface GuestAccountCreationSuccessResultProps
  extends Pick<GuestCheckoutSuccessActions, 'onContinueShopping' | 'onViewMyAccount'> {
  phoneNumber?: string;
  footer?: ReactNode;
}

export const GuestAccountCreationSuccessResult = ({
  phoneNumber,
  footer,
  ...actions
}: GuestAccountCreationSuccessResultProps) => {
  const { rpx } = useResponsiveContext();
  const text = `Your account has been successfully\ncreated using the number\n${phoneNumber}`;
  return (
    <PurchaseResult
      type="purchased"
      title="Success!"
      icon={<AppIcon size={rpx(126)} fill={Colors.Purple} innerFill={Colors.White} />}
      iconStyle={{ marginVertical: rpx(20) }}
      footer={footer ?? <AccountCreatedFooter {...actions} />}
    >
      <PurchaseResult.TextContent bold color={Colors.Black}>
        {text}
      </PurchaseResult.TextContent>
    </PurchaseResult>
  );
};
