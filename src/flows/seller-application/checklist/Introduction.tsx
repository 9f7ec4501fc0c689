import { kSellerResourceCenterURL } from '@/appComponents/sellerDashboard/kSellerResourceCenterURL';
import { LinkText } from '@/components/buttons/LinkText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SellerSupportLink } from '@/flows/seller-application/SellerSupportLink';

export const Introduction = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text semiBold size={rpx(12)} color={Colors.Gray7} mb={rpx(4)}>
      {
        'Welcome to your seller account on Zezozoredaz, we are excited you’re here! Before you can start selling, please complete the following steps. Once completed, you can start selling! For extra guidance please check out our '
      }
      <LinkText href={kSellerResourceCenterURL}>Seller Resource Center</LinkText> or reach out to us at{' '}
      <SellerSupportLink />
    </Typography.Text>
  );
};
