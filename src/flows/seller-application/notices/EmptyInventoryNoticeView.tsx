import { SellerDashboardLink } from '@/appComponents/sellerDashboard/SellerDashboardLink';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DashboardAddressLink } from './DashboardAddressLink';
import { NoticeText } from './NoticeText';

export const EmptyInventoryNoticeView = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Center style={{ flex: 1, padding: rpx(16), gap: rpx(15) }}>
      <NoticeText>
        {"There're no products in your inventory yet. To start selling, please head to "}
        <DashboardAddressLink from="empty_inventory_notice_page" pagePath="/inventory" />
        {' on a non-mobile computer and setup your inventory & storefront.'}
      </NoticeText>
      <SellerDashboardLink />
    </Center>
  );
};
