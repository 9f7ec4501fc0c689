import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import { AvailableShowsPlaceholder } from '@/flows/discovery/rows/availableShows/AvailableShowsPlaceholder';

/** The placeholder of the first rows, shown while they load. */
export const DiscoveryHomeLoader = ({ width }: { width: number }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ paddingTop: rpx(10), gap: rpx(15) }}>
      <View>
        <AvailableShowsPlaceholder containerWidth={width} />
      </View>
      <DiscoveryShowListContentLoader containerWidth={width} />
    </View>
  );
};
