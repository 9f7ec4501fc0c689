import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { LinkText } from '@/components/buttons/LinkText';
import { config } from '@/services/environment';

/** The dashboard's address inside a text. It opens one of its pages, signed in. */
export const DashboardAddressLink = (visit: { from: string; pagePath: string }) => {
  const openDashboard = useOpenSellerDashboard();
  return (
    <LinkText href={config.sellerDashboardUrl} onPress={() => openDashboard(visit)}>
      {config.sellerDashboardUrl}
    </LinkText>
  );
};
