import { lazy } from '@/components/navigation/lazy';
import { isSeller } from '@/domain/profile/isSeller';
import { getInitialPath } from '@/services/linking/initialUrlState';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

const StoreFrontPageContent = lazy(() => import('@/flows/ownPage/storefront/StoreFrontPageContent'));
const UserFrontPageContent = lazy(() => import('@/flows/ownPage/userFront/UserFrontPageContent'));

/** The user's own page: the storefront for sellers, and for users who came by its URL; else the buyer's page. */
export const OwnPage = () => {
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  const hasStorefront = sells || getInitialPath()?.startsWith('/storefront');
  return hasStorefront ? <StoreFrontPageContent /> : <UserFrontPageContent />;
};
