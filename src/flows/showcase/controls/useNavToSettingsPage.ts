import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

export const useNavToSettingsPage = () => {
  const navigation = useRootNavigation();
  return usePersistFn(() => {
    navigation.push('settings');
    AnalyticEvents.default.discoveryAccountProfilePressed();
  });
};
