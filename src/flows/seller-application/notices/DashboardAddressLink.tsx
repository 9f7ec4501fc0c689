import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { LinkText } from '@/components/buttons/LinkText';
import { config } from '@/services/environment';

/** The dashboard's URL as a link within a text. Opens the page at `pagePath`, signed in. */
export const DashboardAddressLink = (visit: { from: string; pagePath: string }) => {
  const openDashboard = useOpenSellerDashboard();
  return (
    <LinkText href={config.sellerDashboardUrl} onPress={() => openDashboard(visit)}>
      {config.sellerDashboardUrl}
    </LinkText>
  );
};
