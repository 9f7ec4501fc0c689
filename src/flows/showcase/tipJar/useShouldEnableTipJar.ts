import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { featureFlags } from '@/services/publicConfig/featureFlags';

/** Whether to offer the host a tip jar. Viewers see an existing one even if this is false. */
export const useShouldEnableTipJar = () => {
  const { showCustomization } = showInfo(useCurrentShow());
  return !featureFlags.enableGlobalTipping && Boolean(showCustomization?.tippingEnabled);
};
