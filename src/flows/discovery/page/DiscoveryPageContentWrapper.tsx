import { isDebugEnabled, makeDebug } from '@/services/debug';
import { DiscoveryMainContent } from './DiscoveryMainContent';
import { DiscoveryPageContent } from './DiscoveryPageContent';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

const DiscoveryPageContentWrapper = ({ categoryUrlCode }: { categoryUrlCode?: string }) => {
  debug('discovery page params: %O', { categoryUrlCode });
  return (
    <DiscoveryPageContent categoryUrlCode={categoryUrlCode}>
      <DiscoveryMainContent />
    </DiscoveryPageContent>
  );
};
export default DiscoveryPageContentWrapper;
