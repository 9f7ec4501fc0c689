import { Suspense } from 'react';
import { useTheme } from '@/components/look/useTheme';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { FeaturedShowCard } from './FeaturedShowCard';
import { useFeaturedShowsMetrics } from './useFeaturedShowsMetrics';

interface SelectableShowProps {
  show: CurrentShow;
  isSelected: boolean;
  onSelectShow: (show: CurrentShow) => void;
  onWatchAndShopShow: (show: CurrentShow) => void;
}

export const SelectableShow = ({
  show,
  isSelected,
  onSelectShow,
  onWatchAndShopShow,
}: SelectableShowProps) => {
  const { imageWidth, imageHeight } = useFeaturedShowsMetrics();
  const { primaryLightColor } = useTheme().colors;
  return (
    <Suspense>
      <FeaturedShowCard
        show={show}
        onPress={onSelectShow}
        onWatchAndShop={onWatchAndShopShow}
        style={{ width: imageWidth, height: imageHeight }}
        cardStyle={isSelected && { borderWidth: 3, borderColor: primaryLightColor }}
      />
    </Suspense>
  );
};
