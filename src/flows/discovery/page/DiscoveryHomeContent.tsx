import type { StyleProp, ViewStyle } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useConfiguredDiscoveryContentProviders } from '@/flows/discovery/rows/useConfiguredDiscoveryContentProviders';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { ContentRows } from './ContentRows';

interface DiscoveryHomeContentProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** The rows of the home page, or of one category. */
export const DiscoveryHomeContent = ({ width, style }: DiscoveryHomeContentProps) => {
  const { bottom } = useAppLayoutContext().safeAreaInsets;
  const { activeCategoryId: categoryRowId, categoryUrlCode } = useDiscoveryContext();
  const providers = useConfiguredDiscoveryContentProviders({ categoryRowId, categoryUrlCode });
  usePageViewTracking((events) => events.homePageViewed());
  return <ContentRows providers={providers} width={width} bottomSpace={bottom} style={style} />;
};
