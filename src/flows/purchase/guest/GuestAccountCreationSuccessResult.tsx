import type { ReactNode } from 'react';
import { AppIcon } from '@/components/avatars/AppIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { highlighting } from '@/flows/purchase/result/highlighting';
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
  return (
    <PurchaseResult
      type="purchased"
      title="Success!"
      icon={<AppIcon size={rpx(126)} fill={Colors.Purple} innerFill={Colors.White} />}
      footer={footer ?? <AccountCreatedFooter {...actions} />}
    >
      <PurchaseResult.TextContent bold color={Colors.Black}>
        {highlighting`Your account has been successfully\ncreated using the number\n${phoneNumber}`}
      </PurchaseResult.TextContent>
    </PurchaseResult>
  );
};
