import { memo } from 'react';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { DiscoveryPageContent } from '@/flows/discovery/page/DiscoveryPageContent';
import { DiscoveryCategoryContent } from './DiscoveryCategoryContent';

/** One category on a page of its own. */
const DiscoveryCategoryPageContentWrapper = memo(({ categoryId }: { categoryId: string }) => (
  <DiscoveryPageContent activeCategoryId={categoryId}>
    <DiscoveryCategoryContent categoryId={categoryId} width={useAppLayoutContext().vw} />
  </DiscoveryPageContent>
));
export default DiscoveryCategoryPageContentWrapper;
