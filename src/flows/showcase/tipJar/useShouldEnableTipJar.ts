import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { featureFlags } from '@/services/publicConfig/featureFlags';

/** Whether the host is offered a tip jar. Viewers see one that exists in any case. */
export const useShouldEnableTipJar = () => {
  const { showCustomization } = showInfo(useCurrentShow());
  return !featureFlags.enableGlobalTipping && Boolean(showCustomization?.tippingEnabled);
};
